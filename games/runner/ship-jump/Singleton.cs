namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class Singleton<T> : FoundSingleton<T> where T : Singleton<T>
{
    public bool DoNotDestroy { get => m_doNotDestroy; set => m_doNotDestroy = value; }
}
