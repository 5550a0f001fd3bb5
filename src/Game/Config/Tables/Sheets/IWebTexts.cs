namespace Zorvel.Config.Tables;

/// <summary>Fetches texts from the web; whatever keeps an answer from coming fails the task.</summary>
public interface IWebTexts
{
    Task<string> Get(Uri address);
}
