namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What a full row looks like: a flash, and its bricks fly over to the tower, where people are glad.</summary>
sealed class Effects : Component
{
    const float Joy = 1.4f, Flight = 0.55f;

    public required Template flash, stars;

    public List<FigureView> People { get; } = [];

    /// <summary>Where the bricks of a full row are needed.</summary>
    public Func<Vector2> Goal { get; set; } = () => default;

    public void RowIsFull(int y)
    {
        SceneObject light = flash.Copy(at: new Vector2(3, y));
        light.FadeTo(0, 0.35f, Ease.InQuad).Then(light.Destroy);
        for (int x = 1; x <= 5; x += 2) stars.Copy(at: new Vector2(x, y));
        for (int x = 0; x < Pictures.Stones.Length; x++)
        {
            SceneObject brick = new Prop(Pictures.Stones[x], at: (x, y), scale: Pictures.Pixel, order: 3);
            Object.Add(brick);
            brick.ScaleTo(Pictures.Pixel * 0.4f, Flight, Ease.InQuad);
            brick.SlideTo(Goal(), Flight + 0.04f * (Pictures.Stones.Length - x), Ease.InQuad).Then(brick.Destroy);
        }
        Object.Parent?.ShakePosition(0.1f, 0.2f);
        foreach (FigureView person in People)
        {
            person.Do(Gesture.Cheer);
            person.Object.StopTweens();
            person.Object.Later(Joy, () => person.Do(Gesture.Idle));
        }
    }
}

/// <summary>A hand that shows the buttons until each of them has been used.</summary>
sealed class ShowsButtons(params Button[] buttons) : Component
{
    readonly HashSet<Button> used = [];

    protected override void OnFrame()
    {
        used.UnionWith(buttons.Where(button => button.IsHeld));
        if (used.Count == buttons.Length) Object.Active = false;
    }
}
