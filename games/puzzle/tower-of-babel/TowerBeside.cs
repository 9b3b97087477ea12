namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// A tower beside the board grows by a floor with each full row: how far it is, for who can't read numbers. The brick maker
/// stands on it and thinks of the piece that comes next.
/// </summary>
sealed class TowerBeside : SceneObject
{
    readonly Image plan = new(), built = new() { From = FillFrom.Bottom, Fill = 0 };
    readonly SceneObject onTop;

    public TowerBeside(Place at, SceneObject[] thoughts) : base("Growing tower", at)
    {
        Mason = new Person(Cast.BrickMaker, at: default, scale: 0.92f, also: [Gesture.Cheer]);
        onTop = new SceneObject("On top") { Mason, new Prop(Pictures.Thought, at: (-16, 306)) { thoughts } };
        Add([new SceneObject("Plan") { plan }, new SceneObject("Built") { built }, onTop]);
        Add(new Grows(this));
    }

    public Person Mason { get; }

    /// <summary>Where the next floor will lie.</summary>
    public Vector2 Top => new(0, built.Fill * Pictures.TowerHeight);

    sealed class Grows(TowerBeside tower) : Component
    {
        readonly IReadOnlyDictionary<int, (Picture Plan, Picture Built)> towers = Pictures.Towers;
        TB_GameManager game = null!;

        protected override void OnCreated()
        {
            game = Scenes.Find<TB_GameManager>()!;
            OnFrame();
        }

        protected override void OnFrame()
        {
            (tower.plan.Picture, tower.built.Picture) = towers[game.linhasCountToGet];
            tower.built.Fill = Smooth.Approach(tower.built.Fill, Math.Min(1, game.linhasCount / (float)game.linhasCountToGet), perSecond: 4);
            tower.onTop.Position = tower.Top;
        }
    }
}
