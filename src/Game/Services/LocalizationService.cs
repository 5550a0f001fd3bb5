/*
 * Fetches a text from VexoKit only after checking that the key has one.
 */
using Zorvel.Services.Vexo;

namespace Zorvel.Services;

public sealed class LocalizationService : ILocalization
{
    public string Localize(string lineId) => VexoKit.hasLocalizedMessage(lineId) ? VexoKit.getLocalizedString(lineId) : "";
}
