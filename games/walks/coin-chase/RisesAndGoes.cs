namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Floats up from who has lost it.</summary>
sealed class RisesAndGoes : Component
{
    const float Height = 70, Seconds = 1.4f;

    protected override void OnFirstFrame()
    {
        Object.MoveTo(Object.WorldPosition + new Vector2(0, Height), Seconds);
        Object.FadeTo(0, Seconds / 2).After(Seconds / 2).Then(Object.Destroy);
    }
}
