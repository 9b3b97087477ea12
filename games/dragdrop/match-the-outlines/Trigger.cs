namespace Kelmo.Games.AcerteAsCores;

/// <summary>An outline on the pane. With its picture it grows and fades, and the picture itself stands there for a while.</summary>
public sealed class Trigger : Component
{
    /// <summary>By which it grows in each physics step.</summary>
    const float deltaSize = 0.02f;

    public required Thing myPicture;

    /// <summary>Fades by itself once it has been seen.</summary>
    public required SceneObject myColoredPicture;

    /// <summary>It has received its picture.</summary>
    public bool thisIsIt { get; private set; }

    public bool HasBeenSeen => myColoredPicture.Alpha < 0.1f;

    /// <param name="seconds">For so long the picture stays.</param>
    public void Solve(float seconds)
    {
        thisIsIt = true;
        myColoredPicture.Get<FadeToWhite>().forHowLong = seconds;
        myColoredPicture.Active = true;
        Get<FadeToWhite>().Enabled = true;
    }

    protected override void OnPhysicsStep()
    {
        if (!thisIsIt) return;
        Object.Scale += new Vector2(deltaSize);
        if (Get<FadeToWhite>().timeHasEnded) Object.Active = false;
    }
}
