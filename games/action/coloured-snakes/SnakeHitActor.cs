using Dravon.Mekto;

namespace Kelmo.Games.SnakeHit;

/// <summary>A snake that comes up from its hole in a new colour, waits for a tap, and hides again after a while.</summary>
sealed class SnakeHitActor : Actor
{
    const float Seconds = 0.5f, Depth = 300;

    /// <summary>How far it has come up, from 0 to 1.</summary>
    float height;

    public required float minTimeout, maxTimeout;

    /// <summary>Accepts a tap.</summary>
    public bool Clickable;

    /// <summary>In the palette of the round.</summary>
    public int colorIndex;

    public Action? onHitCorrect, onHitWrong;

    public required SnakeView View { get; init; }

    /// <summary>What moves up and down in the hole.</summary>
    public SceneObject Body => View.Object;

    /// <summary>Of its hood, in the world, when it is up.</summary>
    public Vector2 Middle => Object.WorldPosition + new Vector2(0, 100 * Object.WorldScale);

    /// <summary>Can be tapped now, and should be.</summary>
    public bool IsWanted => Available && Clickable && colorIndex == SnakeHUD.CurrentColorIndex;

    /// <summary>A tap is judged by the colours of this very moment.</summary>
    public void SnakeClick()
    {
        if (!Available || !Clickable) return;
        World.Current.Log.Write($"{colorIndex} - {SnakeHUD.CurrentColorIndex}");
        Clickable = false;
        (colorIndex == SnakeHUD.CurrentColorIndex ? onHitCorrect : onHitWrong)?.Invoke();
        Hide();
    }

    public override void Show()
    {
        View.Face = Face.Awake;
        if (SnakeHUD.SnakeColors is not null) View.Colour = colorIndex = SnakeHUD.RandomColorIndex;
        Clickable = Available = true;
        Body.Name = IsWanted ? "Wanted" : "Other";
        Object.CancelCalls(HideInTime);
        Body.StopTweens();
        Body.Animate(Seconds, Rise).Then(() =>
        {
            IsVisible = true;
            Object.Later(Chance.Between(minTimeout, maxTimeout), HideInTime);
            onShowComplete?.Invoke();
        });
    }

    /// <param name="instant">It is gone at once, and can still be called up.</param>
    public override void Hide(bool instant = false)
    {
        Object.CancelCalls(HideInTime);
        Body.StopTweens();
        IsVisible = false;
        if (instant) Rise(0);
        else Body.Animate(Seconds, Sink(from: height)).Then(() =>
        {
            Available = false;
            Clickable = true;
            onHideComplete?.Invoke();
        });
    }

    protected override void OnFirstFrame()
    {
        Hide(instant: true);
        IsVisible = !startAvailable;
        if (!startAvailable) Show();
    }

    void HideInTime() => Hide();

    /// <summary>Who is startled on the way up turns back there.</summary>
    Action<float> Sink(float from) => way => Rise(from * (1 - way));

    void Rise(float way)
    {
        height = way;
        Body.Y = Depth * (Ease.OutBack(way) - 1);
    }
}
