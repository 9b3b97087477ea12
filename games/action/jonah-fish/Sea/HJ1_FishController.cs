namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>
/// A fish, judged by its first tap. Who comes from the left overtakes the ship; the others stay where they are, so they are seen
/// to go to the left.
/// </summary>
sealed class HJ1_FishController : Component
{
    const float Speed = 4.8f * Sea.Unit, Lives = 30, Leaves = 0.6f, Spins = 0.7f;

    /// <summary>After so long it is there.</summary>
    public const float Rubs = 0.4f;

    static readonly Template bubbles = Bursts.Of(14, 300, 1, Pictures.Bubble);

    readonly AudioClip comemoracaoAC = Sounds.Effect("star"), bubble = Sounds.Effect("bubbles");

    public required SignedColour Colour { get; init; }

    public required bool imBig { get; init; }

    public bool imMovingToRight { get; private set; }

    /// <summary>Later taps only make bubbles.</summary>
    public bool alreadyClicked { get; private set; }

    /// <summary>It has left the view on the other side.</summary>
    public bool HasPassed => (Object.X - Camera.Position.X) * (imMovingToRight ? 1 : -1) > Camera.ScreenSize.X / 2;

    /// <summary>Well within the view.</summary>
    public bool IsSeen => MathF.Abs(Object.X - Camera.Position.X) < Camera.ScreenSize.X / 2 - 100;

    /// <summary>What a finger touches.</summary>
    public SceneObject Look => Object.Children[0];

    public void Press()
    {
        bubble.Play(0.85f);
        bubbles.Copy(at: Object.WorldPosition);
        if (alreadyClicked || Scenes.Find<HJ1_StageManager>() is not { IsPlaying: true } stage) return;
        alreadyClicked = true;
        Look.Name = "Judged";
        stage.CheckFishClick(this);
    }

    /// <summary>Swims to the rock and rubs a bit of moss off it.</summary>
    /// <param name="spot">From the rock's foot.</param>
    public void CallClickCorrect(SceneObject rock, Vector2 spot)
    {
        comemoracaoAC.Play(0.4f);
        Look.PunchScale(new Vector2(0.25f), 0.3f);
        Vector2 from = Object.WorldPosition - rock.WorldPosition;
        Object.Animate(Leaves, t =>
            Object.WorldPosition = rock.WorldPosition + Vector2.Lerp(from, spot, Ease.InOutQuad(MathF.Min(1, t * Leaves / Rubs))), Ease.Linear);
        Object.FadeTo(0, 0.3f).After(Leaves - 0.3f);
        Object.Later(Leaves, Object.Destroy);
    }

    /// <summary>Turns a somersault and swims on with its nose in the air.</summary>
    public void ClickIncorrect() => Object.Animate(Spins, t => Object.Angle = (imMovingToRight ? 1 : -1) * (360 * t + 14 * t), Ease.OutBack);

    protected override void OnCreated()
    {
        imMovingToRight = Object.WorldPosition.X < Camera.Position.X;
        if (!imMovingToRight) Look.Scale *= new Vector2(-1, 1);
        Look.Name = imMovingToRight ? "To the right" : "To the left";
        Object.Order = (imMovingToRight ? 2 : 0) + Chance.Whole(0, 2);
        Object.Later(Lives, Object.Destroy);
    }

    protected override void OnFrame()
    {
        if (imMovingToRight) Object.X += Speed * Time.Delta;
    }
}
