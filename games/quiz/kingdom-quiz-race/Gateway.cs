namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The flowery gate beside the yardstick. The child in it grows, and the beam on its head climbs towards the star.</summary>
sealed class Gateway : SceneObject
{
    const float PostAt = -232, StarAt = 296;

    readonly FigureView look;
    readonly float own;
    readonly Image notches = new(Pictures.GoldenNotches) { From = FillFrom.Bottom, Fill = 0 };
    readonly SceneObject beam = new Prop(Pictures.Ruler, at: (PostAt + 22, 0));

    /// <param name="at">Where the child stands.</param>
    public Gateway(Figure child, Place at, float scale = 1) : base("Gate", at, scale)
    {
        look = new FigureView(child) { Also = [Gesture.Cheer, Gesture.Oops] };
        own = -look.Bounds.Top;
        Grower = new("Child") { look };
        Add(
        [
            new Prop(Pictures.Gate), new Prop(Pictures.Post, at: (PostAt, 0)), new SceneObject("Notches", at: (PostAt, 0)) { notches },
            new Prop(Ui.Star, at: (0, StarAt), scale: 1.4f) { new Beckon(every: 3) },
            beam, Grower,
        ]);
        Height = MRC2_GrowthManager.Least;
    }

    public SceneObject Grower { get; }

    /// <summary>Of the child, from its feet to the beam.</summary>
    public float Height
    {
        get;
        set
        {
            field = value;
            Grower.Scale = new Vector2(value / own);
            beam.Y = value;
            notches.Fill = value / Pictures.PostHeight;
        }
    }

    public Vector2 Crown => beam.WorldPosition with { X = Grower.WorldPosition.X };

    public void Do(Gesture gesture) => look.Do(gesture);
}
