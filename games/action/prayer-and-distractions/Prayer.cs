namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>
/// The prayer, one sentence at a time as it is said. With each of them a picture comes up around the girl and stays, so that a
/// child who can't read sees what is asked for.
/// </summary>
sealed class Prayer : SceneObject
{
    /// <summary>A pause between two sentences takes as long as so many letters.</summary>
    const int Pause = 8;

    const float Radius = 74;

    static readonly IReadOnlyList<(Picture Picture, Place At)> signs =
    [
        Sign(Sky, DrawHeaven, -372, -178),
        Sign(Plum, Things.Crown, -424, 0),
        Sign(Apricot, Things.Globe, -258, 118),
        Sign(Mint, Things.Loaf, 0, 128),
        Sign(Rose, new Pair(Cast.Kiro, Cast.Nuva, Touch.Hug).Standing, 258, 118),
        Sign(Sun, new Pair(Cast.Jesus, Cast.Kiro, Touch.HandInHand).Standing, 424, 0),
        Sign(Milk, pen => Things.Heart(pen, Pomegranate), 372, -178),
    ];

    static readonly TextStyle reading = Ui.Reading(820, 36) with { Lines = 2 };

    readonly Label words = new("", reading);
    readonly string[] sentences = [.. Sentences(Texts.Get("prayer")).Select(it => Ui.InEvenLines(it, reading))];
    readonly List<SceneObject> pictures = [];
    readonly Func<float> share;

    int shown;

    /// <param name="share">How much of it has been said, from 0 to 1.</param>
    public Prayer(Func<float> share) : base("Prayer", active: false)
    {
        this.share = share;
        pictures.AddRange(signs.Select(it => new SceneObject("Sign", it.At, active: false) { new PopIn(), new Prop(it.Picture) }));
        Add(pictures);
        Add(new SceneObject("Paper", at: Place.Top(76, 30)) { new Panel(900, 124), new SceneObject("Words") { words } });
        Add(new EachFrame(Follow));
    }

    public static int Pictures => signs.Count;

    public static string[] Sentences(string prayer) => [.. prayer.TrimEnd('.').Split(". ").Select(it => it + ".")];

    void Follow()
    {
        int all = sentences.Sum(it => it.Length + Pause), before = 0;
        for (int i = 0; i < sentences.Length && before <= share() * all; before += sentences[i++].Length + Pause) shown = Math.Max(shown, i + 1);
        for (int i = 0; i < pictures.Count; i++) pictures[i].Active = i < shown;
        words.Text = sentences[shown - 1];
    }

    static (Picture, Place) Sign(SKColor ground, Action<Pen> draw, float x, float y) => Sign(ground, Pen.Draw(draw), x, y);

    static (Picture, Place) Sign(SKColor ground, Picture picture, float x, float y) => (Portraits.Round(picture, ground, Radius), (x, y));

    /// <summary>The sun above the clouds.</summary>
    static void DrawHeaven(Pen pen)
    {
        pen.At(0, -34, 0.9f, () => Things.SunWithRays(pen));
        pen.At(-34, 26, 0.62f, () => Things.Cloud(pen));
        pen.At(38, 34, 0.62f, () => Things.Cloud(pen));
    }
}
