namespace Zorvel.Progress.Models;

/// <summary>Marks the records that are stored as a section: their fields, in this order, are the form of every save.</summary>
public interface IModelProgress;
