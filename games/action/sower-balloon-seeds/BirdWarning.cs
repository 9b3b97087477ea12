namespace Kelmo.Games.Semeador1;

/// <summary>Shows a child who is led, at the edge of the screen, from where a bird comes, and how high it flies.</summary>
sealed class BirdWarning : Component
{
    const float FromMiddle = 8.15f, Highest = 2.6f;                   // below the pause

    public required SceneObject Sign { get; init; }

    protected override void OnFrame()
    {
        SceneObject? bird = Lookout.Bird();
        float way = bird is null ? 0 : bird.X - Camera.Position.X;
        Sign.Active = Led.Now && MathF.Abs(way) > FromMiddle + 1;
        if (!Sign.Active) return;
        Object.Position = new Vector2(Camera.Position.X + MathF.Sign(way) * FromMiddle, MathF.Min(bird!.Y, Highest));
        Object.Scale = new Vector2(MathF.Sign(way), 1);
    }
}
