namespace Kelmo.Games.JardimDeSalomao;

/// <summary>What it is all for: a drawing becomes flowers, and the flowers uncover a picture. There are five.</summary>
static class Goal
{
    public static SceneObject Page(Action next)
    {
        var sign = new SpokenSign();
        return new SceneObject("Objective")
        {
            new Prop(Pictures.Lawn), Garden.Trees(),
            new Prop(Pictures.Paths, at: (-352, 20), scale: 0.54f), new Prop(Pictures.Flowers, at: (-352, 20), scale: 0.54f),
            TutorialPage.LeadsTo(at: (-38, 20), scale: 1.3f),
            new Prop(Pictures.Reward, at: (290, 40), scale: 1.15f),
            new SceneObject("Places", at: (-40, -262)) { Enumerable.Range(0, 5).Select(i => new Prop(i == 0 ? Pictures.FirstFramed : Pictures.EmptyFrame, at: ((i - 2) * 150, 0), scale: 1.8f) { new PopIn(0.6f + i * 0.25f) }) },
            sign, TopRow.Home(),
            new SceneObject("On", WayOn.Corner) { new PopIn(1), new WayOn(next, at: default) },
            new WhenShown(() => sign.Show(Texts.Get("goal"))),
        };
    }
}
