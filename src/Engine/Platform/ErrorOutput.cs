namespace Engine;

public static class ErrorOutput
{
    /// <summary>A line that finds the disk full or its terminal closed is lost, and nothing else.</summary>
    public static void Say(this TextWriter errors, string line)
    {
        try
        {
            errors.WriteLine(line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }
}
