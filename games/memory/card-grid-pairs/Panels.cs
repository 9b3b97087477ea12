namespace Kelmo.Games.CardGridPairs;

/// <summary>What is said between the levels: first that it was won, and on a page of its own which card is new. Beside the stars Grumo would look like a punishment.</summary>
static class Panels
{
    const float Ground = -92;

    public static EndPanel Won(string text, Action next, SceneWindow shows)
    {
        EndPanel panel = null!;
        return panel = new EndPanel(Texts.Get("won"), Texts.Get(text), leave: JPP_GameManager.Instance.GoToMenu, next: GoOn, shows: shows);

        void GoOn()
        {
            panel.Active = false;
            next();
        }
    }

    public static SceneObject New(string text, Action next, SceneWindow shows)
    {
        SceneObject page = null!;
        return page = new SceneObject("New card", active: false) { Ui.Dimmed(0.45f), new TutorialPage(Texts.Get(text), Begin, say: null, shows) };

        void Begin()
        {
            page.Active = false;
            next();
        }
    }

    /// <summary>He comes with cards under both arms.</summary>
    public static SceneWindow Grumo() => TutorialPage.Window(
        Steps.Small(), Card(JPP_Cards.Antagonist), TutorialPage.LeadsTo((-110, 0), 0.8f),
        new SceneObject("Grumo", at: (110, Ground), scale: 1.3f) { (Animals.Grumo with { Mischief = Mischief.Hold, Holds = Pictures.DrawStack }).Moving(seconds: 1) },
        new Prop(Pictures.Back, at: (10, 20), scale: 0.36f) { new Sway(20, 0.9f) }, new Prop(Pictures.Back, at: (214, 30), scale: 0.36f) { new Sway(24, 0.8f) });

    /// <summary>It blows into the torch.</summary>
    public static SceneWindow Wind() => TutorialPage.Window(
        Steps.Small(), Card(JPP_Cards.Penalty), TutorialPage.LeadsTo((-110, 0), 0.8f), Burning(20, 1.3f), TutorialPage.LeadsTo((112, 0), 0.75f), Burning(220, 0.7f, wind: 1));

    /// <summary>It gets light, and the rooster has woken up.</summary>
    public static SceneWindow Dawn() => EndPanel.Window(
        Steps.Small(), new SceneObject("Rooster", at: (110, Ground), scale: 1.5f) { Animals.Rooster.View(flip: true) }, new Person(Cast.Kiro, at: (-90, Ground), scale: 1.2f, Gesture.Cheer));

    public static SceneWindow Morning() => EndPanel.Window(
        new Prop(Steps.Sunny, at: (0, -110), scale: 0.5f), new SceneObject("Rooster", at: (0, Ground), scale: 1.5f) { Animals.Rooster.View() }, new Prop(Pictures.Crow, at: (96, 46), scale: 0.9f) { new Sway(6) },
        new Person(Cast.Kiro, at: (-170, Ground), scale: 1.1f, Gesture.Cheer));

    /// <summary>A torch, for small pictures.</summary>
    public static SceneObject Burning(float x, float high, float wind = 0) => new("Torch", at: (x, -40), scale: 0.95f)
    {
        new Prop(Pictures.Holder), new SceneObject("Flame", scale: high) { new Flame(() => wind) },
    };

    static Prop Card(int special) => new(Pictures.Special(special), at: (-212, 0), scale: 0.88f);
}
