/*
 * Offers the towers through Model alone, so a change needs a separate save.
 */
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved towers.</summary>
public interface IBlocksProgress : IPersistent
{
    BlocksModel Model { get; }
}
