namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>
/// Sheep sleep beside the lanes. Each one that the rider passes wakes up and runs after him, so that at the end a whole flock
/// is on its way to the manger. They hurt nobody and help nobody.
/// </summary>
sealed class Flock : Component
{
    const int Count = 15;
    const float First = 3.5f, Apart = 14, Catching = 1.5f, Size = 0.8f;

    /// <summary>Beside the farthest lane, and between the others.</summary>
    static readonly float[] beds = [-0.62f, -2.02f, -3.52f];

    /// <summary>Some have it: in a crowd of one colour nobody sees single sheep.</summary>
    static readonly SkiaSharp.SKColor brown = Mix(Mushroom, Chestnut, 0.45f);

    static readonly Template stars = Bursts.Stars(0.6f * LaneRun.Pixel);

    readonly AudioClip bleat = Sounds.Effect("sheep");
    readonly List<Sheep> all = [];
    LanePlayer rider = null!;
    float camera;

    public int Awake => all.Count(sheep => sheep.IsAwake);

    protected override void OnFirstFrame()
    {
        rider = Scenes.Find<LanePlayer>()!;
        camera = Camera.Position.X;
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < Count; i++)
        {
            Beast kind = i % 5 == 3 ? Animals.Ram : i % 4 == 2 ? Animals.Lamb with { Size = 0.8f } : Animals.Sheep;
            SceneObject body = new($"Sheep {i + 1}", at: (First + i * Apart, beds[(i * 2 + 1) % 3]), scale: Size * LaneRun.Pixel) { new AnimalView(kind with { Does = Doing.Sleep, Gallops = true, Fur = i % 3 == 1 ? brown : kind.Fur }) };
            all.Add(new Sheep(body, Place(i)));
            Object.Add(body);
        }
    }

    protected override void OnFrame()
    {
        float way = Camera.Position.X - camera;
        camera += way;
        if (way <= 0) return;
        foreach (Sheep sheep in all)
        {
            if (!sheep.IsAwake)
            {
                sheep.Body.X -= way;
                if (sheep.Body.X < rider.Object.X) Wake(sheep);
            }
            else
            {
                Vector2 goal = new(rider.Object.X + sheep.Place.X, Math.Clamp(rider.Object.Y + sheep.Place.Y, -4.75f, -0.65f));
                sheep.Body.Position += (goal - sheep.Body.Position) * new Vector2(1 - MathF.Exp(-Catching * Time.Delta), 1 - MathF.Exp(-2.4f * Time.Delta));
            }
            sheep.Body.Order = (int)MathF.Round((-1.25f - sheep.Body.Y) / 1.5f * 10) + 2;       // between what stands in the lanes
        }
    }

    void Wake(Sheep sheep)
    {
        sheep.IsAwake = true;
        bleat.Play(0.25f);
        stars.Copy(at: sheep.Body.WorldPosition + new Vector2(0, 0.8f));
        sheep.Body.PunchScale(new Vector2(0.25f * Size * LaneRun.Pixel), 0.4f);
    }

    /// <summary>In the crowd behind the donkey: three or four beside each other, the next ones behind them.</summary>
    static Vector2 Place(int number)
    {
        int row = number / 4, column = number % 4;
        return new(-2.1f - row * 1.3f - column % 2 * 0.45f, new[] { 0.35f, -0.45f, 1.15f, -1.2f }[column] + row % 2 * 0.2f);
    }

    sealed class Sheep(SceneObject body, Vector2 place)
    {
        public SceneObject Body => body;

        public Vector2 Place => place;

        public bool IsAwake { get; set; }
    }
}
