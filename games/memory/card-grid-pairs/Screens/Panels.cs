namespace Kelmo.Games.CardGridPairs;

/// <summary>
/// What is said between the levels: first that it was won, and on a page of its own which card is new. Beside the stars Grumo
/// would look like a punishment.
/// </summary>
static class Panels
{
    const float Ground = -92, Middle = 122;

    public static EndPanel Won(string text, Action next, SceneWindow shows) =>
        new(Texts.Get("won"), Texts.Get(text), leave: JPP_GameManager.Instance.GoToMenu, next: next, shows: shows);

    public static SceneObject New(string text, Action next, SceneWindow shows)
    {
        SceneObject page = new("New card", active: false) { Ui.Dimmed(0.45f) };
        page.Add(new TutorialPage(Texts.Get(text), Begin, say: null, shows));
        return page;

        void Begin()
        {
            page.Active = false;
            next();
        }
    }

    /// <summary>Two cards change places, again and again, and he is behind it.</summary>
    public static SceneWindow Grumo() => TutorialPage.Window(
        Daybreak.At(0), Card(JPP_Cards.Antagonist), TutorialPage.LeadsTo((-110, 0), 0.8f),
        new SceneObject("Grumo", at: (Middle, Ground), scale: 1.25f) { Animals.Grumo.Moving(seconds: 1) },
        Swapped(0), Swapped(MathF.PI));

    /// <summary>It rests at each side for a moment.</summary>
    static Prop Swapped(float from)
    {
        var card = new Prop(Pictures.Back, scale: 0.62f);
        card.Add(new EachFrame(() =>
        {
            float time = (float)(Time.Now / 1.6 % 2), way = Math.Clamp(time % 1 * 1.6f, 0, 1);
            float angle = from + MathF.PI * ((int)time + way * way * (3 - 2 * way));
            card.Position = new Vector2(Middle + 122 * MathF.Cos(angle), -16 - 40 * MathF.Sin(angle));
        }));
        return card;
    }

    /// <summary>It blows into the torch.</summary>
    public static SceneWindow Wind() => TutorialPage.Window(
        Daybreak.At(0), Card(JPP_Cards.Penalty), TutorialPage.LeadsTo((-110, 0), 0.8f),
        Burning(20, 1.3f), TutorialPage.LeadsTo((112, 0), 0.75f), Burning(220, 0.7f, wind: 1));

    /// <summary>The sun comes up with each level; the rooster sleeps, then listens, and crows at last.</summary>
    public static SceneWindow Dawn(int level)
    {
        Animal rooster = level == 1 ? Animals.Rooster with { Temper = Temper.Asleep } : Animals.Rooster;
        return EndPanel.Window(
            Daybreak.At(level), new Person(Cast.Kiro, at: (-190, Ground), scale: 1.1f, Gesture.Cheer),
            new SceneObject("Rooster", at: (206, Ground), scale: 1.3f) { rooster.View(flip: true) },
            new SceneObject("Crows", active: level == Daybreak.Last) { new Prop(Pictures.Crow, at: (120, 36), scale: -0.8f) { new Sway(6) } });
    }

    /// <summary>A torch, for small pictures.</summary>
    public static SceneObject Burning(float x, float high, float wind = 0) => new("Torch", at: (x, -40), scale: 0.95f)
    {
        new Prop(Pictures.Holder), new SceneObject("Flame", scale: high) { new Flame(() => wind) },
    };

    static Prop Card(int special) => new(Pictures.Special(special), at: (-212, 0), scale: 0.88f);
}
