namespace Kelmo.Games.DaveDozeza2;

/// <summary>A flat stone in the brook with something on its lower side: a smooth stone for the sling, or the point of a spear.</summary>
public sealed class DG2_CardBehaviour(bool isGood, Action<DG2_CardBehaviour> picked) : Component
{
    const float Seconds = 1.5f;

    Fading look = null!;
    bool isDown;

    public bool IsGood => isGood;

    public Picture Face { get; } = (isGood ? Pictures.Good : Pictures.Bad)[Chance.Whole(0, 2)];

    public bool Interactable { get => look.Touchable; set => look.Touchable = value; }

    public void Turn(bool down) => isDown = down;

    /// <summary>It sinks, and nobody gets it.</summary>
    public void FadeOutCard() => Object.FadeTo(0, Seconds);

    protected override void OnCreated()
    {
        Object.Add(look = new Fading(() => isDown ? 1 : 0, Face, Pictures.Back) { Seconds = Seconds });
        Object.Add(new Tap(() => picked(this)));
    }
}
