namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>The painting is whole, and those in it come alive; a little later it is told what it shows.</summary>
static class VictoryPanel
{
    const float TextAfter = 3;

    /// <summary>The painting is looked at first. Until then nothing can be pressed.</summary>
    const float ArrowAfter = 2;

    static readonly TextStyle style = Ui.Reading(720, 34) with { Height = 140 };

    public static SceneObject Build(Painting painting, Action next, Action leave)
    {
        string words = painting.Words;
        var text = new PaperRoll(Place.Bottom(92), scale: 0.86f)
        {
            new SpokenText(words), new SceneObject("Text") { new Label(Ui.InEvenLines(words, style), style) },
        };
        text.Active = false;
        var panel = new SceneObject("Victory panel", active: false) { IsFarOff = true };
        panel.Add(new WhenShown(() =>
        {
            text.Active = false;
            panel.Later(TextAfter, () => text.Active = true);
        }));
        panel.Add(Ui.Dimmed(0.15f));
        panel.Add(
        [
            new SceneObject("Whole", at: GameScene.Middle)
            {
                new Prop(Pictures.Frame), painting.Alive(), Particles.Sparkle(new(Painting.Width, Painting.Height), 9, Bursts.Star),
            },
            text,
            new SceneObject("On", WayOn.Corner) { new PopIn(ArrowAfter), new WayOn(next, at: default) }, TopRow.Home(leave),
        ]);
        return panel;
    }
}
