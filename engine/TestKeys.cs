namespace Engine;

/// <summary>Keys that win, lose or skip a game for those who test it. In a child's hands they are dead.</summary>
public static class TestKeys
{
    /// <summary>Off unless the program was started with <c>--test-keys</c>.</summary>
    public static bool On { get => World.Current.HasTestKeys; set => World.Current.HasTestKeys = value; }

    /// <summary>Went down in this frame.</summary>
    public static bool Pressed(Key key) => On && Input.Pressed(key);
}
