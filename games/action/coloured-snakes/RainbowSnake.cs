namespace Kelmo.Games.SnakeHit;

/// <summary>The snakes that were found, knotted into one long one. It lies close in front and waves; the first one is its head.</summary>
sealed class RainbowSnake : SceneObject
{
    const float Link = 54, Wave = 9, Flight = 0.6f;

    readonly List<SceneObject> links = [];
    float time;

    public RainbowSnake(IEnumerable<SignedColour> found, Place at, int order = 0, float scale = 1) : base("Rainbow snake", at, scale, order: order)
    {
        Add(new EachFrame(Crawl));
        foreach (SignedColour colour in found) Join(colour);
    }

    /// <summary>How far it crawls to the left in a second.</summary>
    public float Speed { get; init; }

    /// <summary>One more ties itself to the end.</summary>
    /// <param name="from">Where in the world it was.</param>
    public void Join(SignedColour colour, Vector2? from = null)
    {
        var look = new SceneObject("Look")
        {
            new Prop(Pictures.TailEnd(colour), at: (24, 0), name: "Tail"),
            new Prop(links.Count == 0 ? Pictures.FirstLink(colour) : Pictures.Link(colour)),
        };
        var link = new SceneObject("Link", at: (links.Count * Link, 0)) { look };
        if (links.Count > 0) links[^1].Children[0].Child("Tail")!.Active = false;
        Add(link);
        links.Add(link);
        if (from is not Vector2 place) return;
        look.WorldPosition = place;
        look.SlideTo(default, Flight, Ease.InOutQuad);
        look.Scale = new Vector2(2);
        look.ScaleTo(1, Flight);
    }

    /// <summary>All of it hops, from the head on.</summary>
    public void Cheer()
    {
        for (int i = 0; i < links.Count; i++) links[i].Children[0].Change(0, MathF.PI, 0.4f, Hop(links[i].Children[0])).After(Flight + i * 0.05f);
    }

    static Action<float> Hop(SceneObject look) => way => look.Y = 46 * MathF.Sin(way);

    void Crawl()
    {
        time += Time.Delta;
        X -= Speed * Time.Delta;
        for (int i = 0; i < links.Count; i++) links[i].Y = Wave * MathF.Sin(time * 2.4f - i * 0.8f);
    }
}
