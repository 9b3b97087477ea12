namespace Kelmo.Games.MesaPosta;

/// <summary>A ribbon on the tablecloth tells the week's story, a piece in each level.</summary>
sealed class StoryCloth : SceneObject
{
    const float Width = 1150, Height = 60;

    static readonly TextStyle style = new(34, Cocoa, Weight.Bold) { Width = Width - 80, Height = Height - 6 };

    static readonly Picture ribbon = Pen.Draw(pen => Wood.Box(pen, Width, Height, 30, Milk, 6, gleam: false));

    readonly SpokenText voice = new();
    readonly Label words = new("", style);

    public StoryCloth() : base("Story", at: (0, -328))
    {
        Add(voice);
        Add(new Prop(ribbon, at: (36, 0)));
        Add(new SceneObject("Words", at: (56, 0)) { words });
        Add(new SceneObject("Say again", at: (-582, 10)) { voice.Button(40) });
    }

    /// <param name="part">From 0 to 3: beginning, middle and end.</param>
    public void Tell(int part)
    {
        IEnumerable<Term?> told = ThemeBook.Now.Film.Scenes.Select(scene => scene.Moments.FirstOrDefault(moment => moment.Words is not null)?.Words);
        Term[] story = [.. told.OfType<Term>()];
        voice.Text = words.Text = story[part * (story.Length - 1) / 3].Now;
    }
}
