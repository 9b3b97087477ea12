namespace Kelmo.Games.Biblia;

/// <summary>A drawing in which somebody is missing. Any outline takes its picture at any time, and keeps it.</summary>
public abstract class Drawing : Component
{
    const float NarrationAfter = 0.2f, WhiteSeconds = 1;

    /// <summary>A full-screen white, gone soon after the beginning.</summary>
    public required SceneObject m_whiteIn;

    /// <summary>What the narrator says first.</summary>
    public required string opening;

    public required SpokenSign sign;

    /// <summary>What happens in the picture as soon as nobody is missing.</summary>
    public required LivingPicture story;

    /// <summary>So many stickers are needed.</summary>
    public required int seedsOfVictory;

    /// <summary>Right drops so far.</summary>
    public int finalCountdown { get; private set; }

    /// <summary>Somebody was brought to a place of somebody else.</summary>
    public bool HasErred { get; private set; }

    public void Take(string sentence)
    {
        if (sentence != "") sign.Show(sentence);
        if (++finalCountdown == seedsOfVictory) Run(End());
    }

    public void Refuse() => HasErred = true;

    /// <summary>Nobody is missing any more, and all has been said.</summary>
    protected abstract void Win();

    protected override void OnFirstFrame()
    {
        Object.Later(NarrationAfter, () => sign.Show(opening));
        m_whiteIn.FadeTo(0, WhiteSeconds);
    }

    /// <summary>Behind a white that comes softly.</summary>
    protected void GoTo(string scene) => m_whiteIn.FadeTo(1, 1.5f).Then(() => Scenes.Load(scene));

    IEnumerator<Wait> End()
    {
        yield return Wait.Seconds(0.8f);
        yield return Wait.Until(() => !sign.IsSpeaking);
        sign.Active = false;                                          // the story has its own words
        Win();
    }
}
