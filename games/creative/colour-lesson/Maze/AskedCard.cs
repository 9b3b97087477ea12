namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>What is asked for in the maze: which door belongs to these colours? It hangs on the left above the arrows, with its words, which are said too.</summary>
sealed class AskedCard : SceneObject
{
    const float Width = 292, Height = 270;

    static readonly Picture board = Pen.Draw(pen => Wood.Box(pen, Width, Height, 34, Milk, 7, gleam: false));

    public AskedCard(string question) : base("Asked", Place.TopLeft(166, 252))
    {
        var voice = new SpokenText(Texts.Get(question)) { Delay = 0.5f };
        Add(voice);
        Add([
            new Prop(board),
            new Prop(Pen.Draw(pen => Pictures.DrawRiddle(pen, question)), at: (-62, 52), scale: 0.9f),
            TutorialPage.LeadsTo(at: (34, 52), scale: 0.42f),
            new Prop(Pictures.AskedDoor, at: (96, 34), scale: 0.92f),
            new SceneObject("Words", at: (0, -76)) { new Label(Texts.Get(question), Ui.Reading(Width - 40, 30) with { Lines = 3 }) },
            new SceneObject("Say again", at: (-16, 194)) { voice.Button(44) },
        ]);
    }
}
