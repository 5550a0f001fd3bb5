/*
 * Sends one file to the chat in three steps: ask the service for an upload address and file id,
 * post the bytes to that address, then complete the upload by id with a comment on build and
 * device. PostFile keeps this order because the later steps need the address and id from the
 * first. Call sends the two API requests with the token, and Accepted judges their answers.
 */
using System.Net.Http.Headers;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Framework.Builds;

namespace Zorvel.DevTools;

/// <summary>Uploads a file, such as a log, into the team's chat. A step that fails says so and ends the upload.</summary>
public sealed class SlackPostFile(World world)
{
    private readonly ChatConfig _chat = ChatConfig.Instance;

    public async Task PostFile(string filePath)
    {
        if (_chat.Lack is { } lack)
        {
            world.Log.Warning(lack);
            return;
        }
        var file = new FileInfo(filePath);
        // A null from the first step fails the pattern and a failed upload gives false; either way
        // the completion is skipped, and the step itself has logged why.
        if (await GetUploadUrlAsync(file) is var (uploadUrl, fileId) && await UploadFileToSlackAsync(uploadUrl, file))
            await CompleteUploadAsync(file, fileId);
    }

    private async Task<(string Address, string FileId)?> GetUploadUrlAsync(FileInfo file)
    {
        var form = new FormUrlEncodedContent([new("filename", file.Name), new("channels", _chat.ChanelId), new("length", $"{file.Length}")]);
        var answer = await Call("files.getUploadURLExternal", form);
        // Both the address and the id must be present; an accepted answer that lacks one counts as
        // a failure.
        if (Accepted(answer) is { } body && (string?)body["upload_url"] is { } address && (string?)body["file_id"] is { } id)
            return (address, id);
        world.Log.Error($"Error fetching upload URL: {_chat.Quote(answer)}");
        return null;
    }

    /// <summary>The address itself permits it; the token does not go there.</summary>
    private async Task<bool> UploadFileToSlackAsync(string uploadUrl, FileInfo file)
    {
        var content = new MultipartFormDataContent { { new ByteArrayContent(File.ReadAllBytes(file.FullName)), "file", file.Name } };
        var answer = await world.Network.Post(uploadUrl, content);
        return Report(answer.IsSuccess, "File uploaded successfully!", "Error uploading file: ", answer);
    }

    private async Task CompleteUploadAsync(FileInfo file, string fileId)
    {
        var comment = $"Log: {file.Name}\nBuild: {BuildInfoConfig.Instance.FullInfo}\nDevice model: {world.Device.Model}\nDevice name: {world.Device.Name}\n";
        // Quoted adds the surrounding quotes and escapes line breaks, so the template puts no
        // quotes around these values.
        var body = $"{{\n\t\"files\": [{{\"id\": {Quoted(fileId)}}}],\n\t\"channel_id\": {Quoted(_chat.ChanelId)},\n\t\"initial_comment\": {Quoted(comment)}\n}}";
        var answer = await Call("files.completeUploadExternal", new StringContent(body, Encoding.UTF8, "application/json"));
        Report(Accepted(answer) != null, "Upload completed successfully.", "Failed to complete upload: ", answer);
    }

    private Task<WebAnswer> Call(string method, HttpContent content) => world.Network.Send(new(HttpMethod.Post, _chat.AddressOf(method))
    {
        Content = content, Headers = { Authorization = new AuthenticationHeaderValue("Bearer", _chat.AccessToken) },
    });

    private bool Report(bool isDone, string success, string failure, WebAnswer answer)
    {
        if (isDone)
            world.Log.Info(success);
        else
            world.Log.Error(failure + _chat.Quote(answer));
        return isDone;
    }

    private static string Quoted(string text) => JsonConvert.ToString(text);

    /// <summary>The service refuses with a status of success too.</summary>
    private static JObject? Accepted(WebAnswer answer)
    {
        try
        {
            // Only a boolean true in "ok" passes; a missing member or the string "true" gives
            // null. The var pattern merely names the parsed body, and text that is not a JSON
            // object throws into the catch below.
            return answer.IsSuccess && JObject.Parse(answer.Text) is var body && body["ok"] is JValue { Value: true } ? body : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
