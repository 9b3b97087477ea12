namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What a full row looks like: a flash, flying crumbs, a trembling site and people who are glad.</summary>
sealed class Effects : Component
{
    const float Joy = 1.4f;

    public required Template flash, stars;

    public List<FigureView> People { get; } = [];

    public void RowIsFull(int y)
    {
        SceneObject light = flash.Copy(at: new Vector2(3, y));
        light.FadeTo(0, 0.35f, Ease.InQuad).Then(light.Destroy);
        for (int x = 1; x <= 5; x += 2) stars.Copy(at: new Vector2(x, y));
        Object.Parent?.ShakePosition(0.1f, 0.2f);
        foreach (FigureView person in People)
        {
            person.Do(Gesture.Cheer);
            person.Object.StopTweens();
            person.Object.Later(Joy, () => person.Do(Gesture.Idle));
        }
    }
}

/// <summary>A tower beside the board grows by a floor with each full row: how far it is, for who can't read numbers.</summary>
sealed class GrowingTower(Image plan, Image built) : Component
{
    readonly IReadOnlyDictionary<int, (Picture Plan, Picture Built)> towers = Pictures.Towers;
    TB_GameManager game = null!;

    protected override void OnCreated()
    {
        game = Scenes.Find<TB_GameManager>()!;
        (built.From, built.Fill) = (FillFrom.Bottom, 0);
        OnFrame();
    }

    protected override void OnFrame()
    {
        (plan.Picture, built.Picture) = towers[game.linhasCountToGet];
        built.Fill = Smooth.Approach(built.Fill, Math.Min(1, game.linhasCount / (float)game.linhasCountToGet), perSecond: 5);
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
