using System.Text;

namespace Engine;

/// <summary>Texts as they lie in files and come from servers.</summary>
public static class Utf8
{
    /// <summary>Leaves out the mark that some editors put before a text, and that is no part of it.</summary>
    public static string Read(byte[] bytes) => Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF');
}
