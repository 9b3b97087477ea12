namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// What has been built already, below the bricks. A full row stays there as a storey: its windows light up, and people move
/// in. All else sinks by a row, so that the view seems to climb.
/// </summary>
sealed class Storeys : SceneObject
{
    /// <summary>Deeper ones lie behind the buttons.</summary>
    const int Seen = 3;

    const float Sinks = 0.3f, After = 0.12f;

    readonly List<Storey> storeys = [];
    double fullAt;
    int fullNow;

    public Storeys(Place at) : base("Storeys", at)
    {
        storeys.Add(new Storey(0, lit: true) { Y = -1 });
        Add(storeys[0]);
    }

    /// <summary>Rows that get full together lie above each other, though each is told as if those before it were gone.</summary>
    public void RowIsFull(int y)
    {
        fullNow = fullAt == Time.Now ? fullNow + 1 : 0;
        fullAt = Time.Now;
        var storey = new Storey(storeys.Count, lit: false) { Y = y + fullNow };
        storeys.Add(storey);
        Add(storey);
        for (int i = 0; i < storeys.Count; i++)
        {
            storeys[i].StopTweens();
            storeys[i].SlideTo(new Vector2(0, i - storeys.Count), Sinks, Ease.OutBounce).After(After);
            storeys[i].Active = i >= storeys.Count - Seen;
        }
    }
}

/// <summary>A finished row: a wall with a window over each of its bricks. Its middle is at 0.</summary>
sealed class Storey : SceneObject
{
    public Storey(int number, bool lit, float scale = Pictures.Pixel) : base("Storey", scale: scale, order: 1)
    {
        Add(new Prop(Pictures.Storey));
        for (int x = 0; x < Pictures.Columns; x++)
        {
            SceneObject window = new Prop(Pictures.Windows[WhoLooksOut(number, x)], at: ((x - 3) * Pictures.Stone, 0));
            Add(window);
            if (lit) continue;
            window.Scale = Vector2.Zero;
            window.ScaleTo(1, 0.4f, Ease.OutBack).After(0.45f + 0.09f * x);
        }
    }

    /// <summary>Nobody, or one of the people: three in each storey, never above each other.</summary>
    static int WhoLooksOut(int number, int x) => (x + number) % 2 == 1 ? 1 + (number * 3 + x / 2) % (Pictures.Windows.Length - 1) : 0;
}
