namespace Kelmo.Games.TorreDeBabel2;

public sealed class TB2_GameManager : PrefixedManager
{
    public static TB2_GameManager instance => Running<TB2_GameManager>();

    /// <summary>The introduction was closed once: who begins again needn't see it.</summary>
    public bool started;

    protected override void OnStart() => started = false;
}
