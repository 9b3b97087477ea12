namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What comes between the levels: what is to be done, and how it went.</summary>
static class Panels
{
    /// <summary>The number of the level, and a picture of the task: bricks fall into a gap.</summary>
    public static SceneObject Prepare(Label level, Action go)
    {
        const float Away = 1300;
        string task = Texts.Get("fill");
        return new SceneObject("Prepare", active: false)
        {
            new TweenPlayer("In", 0.5f, (it, t) => it.Y = Away * (1 - t), Ease.OutBack),
            new TweenPlayer("Out", 0.35f, (it, t) => it.Y = Away * t, Ease.InQuad) { OnComplete = () => Scenes.Find("Prepare")!.Active = false },
            new SpokenText(task),
            new Panel(580, 700),
            new SceneObject("Level", at: (0, 268)) { level },
            new SceneObject("Picture", at: (0, 72), scale: 1.55f) { new Prop(Pictures.Gap), new SceneObject("Falls into the gap", at: (0, 112)) { new Image(Pictures.Stones[0]), new FallsAgain() } },
            new SceneObject("Task", at: (0, -112)) { new Label(task, Ui.Reading(500, 32)) },
            new WayOn(go, at: (0, -238), radius: 78, Icon.Play),
        };
    }

    public static EndPanel Won(string term, Action leave, Action next)
    {
        var panel = new EndPanel(Texts.Get("won"), Texts.Get(term), leave: leave, next: next);
        var party = new SceneObject("Party") { new PaperRain(), new PlayWhenShown(Sounds.Effect("cheer")) };
        panel.Add(party);
        party.Index = 0;                                              // behind the words and buttons
        return panel;
    }

    /// <summary>All cheer at the end of a level. They come up from below.</summary>
    public static SceneObject Crowd() => new("Crowd", at: (0, -900))
    {
        new TweenPlayer("In", 0.6f, (it, t) => it.Y = float.Lerp(-900, -480, t), Ease.OutBack),
        Guest(Cast.RopePuller, -230), Guest(Cast.MasterBuilder, 0), Guest(Cast.BrickCarrier, 230),
    };

    static Person Guest(Figure figure, float x) => new(figure with { InRight = null }, at: (x, 0), scale: 1.1f, Gesture.Cheer);
}

/// <summary>Drops, rests a moment, and drops again.</summary>
sealed class FallsAgain : Component
{
    protected override void OnEnabled() => Run(Fall());

    IEnumerator<Wait> Fall()
    {
        float top = Object.Y;
        while (true)
        {
            yield return Object.SlideTo(Vector2.Zero, 0.7f, Ease.OutBounce);
            yield return Wait.Seconds(0.9f);
            Object.Y = top;
            yield return Wait.Seconds(0.2f);
        }
    }
}
