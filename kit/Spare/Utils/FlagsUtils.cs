/*
 * Tests, sets and clears bits of an enum by way of int, since C# has no bitwise operators for a
 * generic T.
 */
namespace GamesCommon.Utils;

/// <summary>Several yes-or-no answers in one number.</summary>
public static class FlagsUtils
{
    /// <summary>Whether the two have anything in common.</summary>
    public static bool IsSet<T>(T flags, T flag) where T : struct, Enum => (Number(flags) & Number(flag)) != 0;

    public static void Set<T>(ref T flags, T flag) where T : struct, Enum => flags = Flags<T>(Number(flags) | Number(flag));

    /// <summary>
    /// Flags 6 without flag 2: 6 &amp; ~2 leaves 4.
    /// </summary>
    public static void Unset<T>(ref T flags, T flag) where T : struct, Enum => flags = Flags<T>(Number(flags) & ~Number(flag));

    /// <summary>
    /// Throws an OverflowException for a value beyond the range of int.
    /// </summary>
    static int Number<T>(T flags) where T : struct, Enum => Convert.ToInt32(flags);

    static T Flags<T>(int number) where T : struct, Enum => (T)Enum.ToObject(typeof(T), number);
}
