namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What a full row looks like: a flash, and it is a storey of the tower.</summary>
sealed class Effects(Storeys storeys) : Component
{
    public required Template flash, stars;

    public void RowIsFull(int y)
    {
        SceneObject light = flash.Copy(at: new Vector2(3, y));
        light.FadeTo(0, 0.35f, Ease.InQuad).Then(light.Destroy);
        for (int x = 1; x <= 5; x += 2) stars.Copy(at: new Vector2(x, y));
        storeys.RowIsFull(y);
    }
}

/// <summary>For a child who is led: lights each row that will be full when the piece lies where its shadow is.</summary>
sealed class FullSoon : SceneObject
{
    readonly SceneObject[] lights = [.. Enumerable.Range(0, Pictures.Rows).Select(y =>
        new Prop(Pictures.Promise, at: (3, y), scale: Pictures.Pixel, order: 1) { Alpha = 0 })];

    public FullSoon(TB_Grid grid) : base("Full soon")
    {
        Add(lights);
        Add(new Lights(grid, lights));
    }

    sealed class Lights(TB_Grid grid, SceneObject[] lights) : Component
    {
        protected override void OnFrame()
        {
            HashSet<Vector2> shadow = [.. Scenes.Find<TB_ShadowGroup>()?.Object.Children.Select(stone => TB_Grid.roundVec2(stone.WorldPosition)) ?? []];
            for (int y = 0; y < lights.Length; y++)
            {
                IEnumerable<Vector2> row = Enumerable.Range(0, grid.w).Select(x => new Vector2(x, y));
                bool isFull = Led.Now && shadow.Any(cell => cell.Y == y) && row.All(cell => shadow.Contains(cell) || grid.IsBuilt(cell));
                lights[y].Alpha = Smooth.Approach(lights[y].Alpha, isFull ? 1 : 0, perSecond: 9);
            }
        }
    }
}
