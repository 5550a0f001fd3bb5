using System.Security.Cryptography;
using System.Text;

namespace Engine;

public static class Checksum
{
    /// <summary>64 hexadecimal digits that tell a text from all others without giving it away.</summary>
    public static string Of(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}
