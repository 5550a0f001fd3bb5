/*
 * Issues and checks signed tokens of three Base64Url parts joined by dots: a head, a body of
 * claims and an HMAC-SHA256 over the first two. Issue and Check both go through Signature, so a
 * token passes only with the secret it was issued with. Nothing is stored here; the expiry travels
 * in the body, in Unix seconds.
 */
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Desktop.Server;

/// <summary>Signed proofs of who somebody is, each for a while.</summary>
internal static class Tokens
{
    public static string Issue(Account account, DateTimeOffset end, byte[] secret)
    {
        var claims = $"{Encode(new { alg = "HS256", typ = "JWT" })}.{Encode(new { uid = account.Id, usn = account.Username, exp = end.ToUnixTimeSeconds() })}";
        return $"{claims}.{Signature(claims, secret)}";
    }

    /// <returns>The id of the account.</returns>
    public static string Check(string? token, DateTimeOffset now, byte[] secret)
    {
        // The signature is compared before the body is decoded, so unsigned JSON is not parsed. A
        // null token, or one without exactly three parts, is refused the same way.
        if (token?.Split('.') is not [var head, var body, var signature] || !IsEqual(signature, Signature($"{head}.{body}", secret)))
            throw Refusal.Unauthorized("Auth token invalid");
        var claims = JObject.Parse(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(body)));
        // The end itself is too late: with exp 1000, 999 passes and 1000 is refused.
        return (long)claims["exp"]! > now.ToUnixTimeSeconds() ? (string)claims["uid"]! : throw Refusal.Unauthorized("Auth token expired");
    }

    /// <summary>The real server writes a &lt; as \u003c, which its client does not read back.</summary>
    private static string Encode(object part) =>
        Base64Url.EncodeToString(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(part, new JsonSerializerSettings { StringEscapeHandling = StringEscapeHandling.EscapeHtml })));

    private static string Signature(string claims, byte[] secret) => Base64Url.EncodeToString(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes(claims)));

    private static bool IsEqual(string one, string other) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(one), Encoding.UTF8.GetBytes(other));
}
