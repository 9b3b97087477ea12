namespace Brotevo;

// The guests at the wedding in Cana.

public sealed class CasalWeekThreeBehaviour : TwiceAskingNpc;

public sealed class MariaWeekThreeBehaviour : TwiceAskingNpc;

public sealed class MestreWeekThreeBehaviour : TwiceAskingNpc;

public sealed class ApostoloDiscipuloWeekThreeBehaviour : TwiceAskingNpc
{
    protected override bool TellsFirst => false;
}

public sealed class ServoWeekThreeBehaviour : TwiceAskingNpc
{
    protected override bool TellsFirst => false;
}

/// <summary>While he is silent the water in the six jars becomes wine.</summary>
public sealed class JesusWeekThreeBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, EndingConversation;

    /// <summary>Both are hidden until then.</summary>
    public required SceneObject m_wine, m_wineEffect;

    const float WineSeconds = 2;

    bool isWine;

    /// <summary>All of it is wine now.</summary>
    public void OnfinishFadeWine() => isWine = true;

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        HudManager.Instance.HandleCinematic();                        // nothing else is seen than the jars
        m_wine.Active = true;
        yield return Wait.Until(() => isWine);
        m_wineEffect.Active = true;
        yield return Shows(WineSeconds);
        yield return Says(EndingConversation);
    }
}

/// <summary>The doctor has come through the gate himself, and takes Kiro home.</summary>
public sealed class DrRavevodWeekThreeFinal : ScriptedNpc
{
    public required Conversation EndinConversation;

    protected override IEnumerator<Wait> Story()
    {
        yield return Says(EndinConversation);
    }
}
