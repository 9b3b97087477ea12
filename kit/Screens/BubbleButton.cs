namespace Kelmo.Games.Generics;

/// <summary>A round button that swings when a finger or the mouse comes over it, also on pause screens, with sounds of its own.</summary>
public class BubbleButton(Icon icon, SKColor colour, Action onClick, float radius = 46) : RoundButton(icon, colour, onClick, radius), IHoverable
{
    public AudioClip? AudioPointerEnter;

    public AudioClip? AudioPointerClick { get => Sound; set => Sound = value; }

    void IHoverable.OnEnter(Pointer pointer)
    {
        Object.FinishTweens(callBack: false);
        Object.PunchScale(new Vector2(0.1f), 0.25f).InRealTime();
        AudioPointerEnter.Play();
    }
}

/// <summary>Opens the pause screen of minigames in any game.</summary>
public sealed class PauseButton : BubbleButton
{
    /// <summary>The child plays on.</summary>
    public Action? onPauseClose;

    public PauseButton(float radius = 46) : base(Icon.Pause, Apricot, () => { }, radius)
    {
        Sound = null;
        Key = Key.Escape;
        OnClick = () => Dravon.Mekto.UI.PauseModal.Show(() => onPauseClose?.Invoke());
    }
}
