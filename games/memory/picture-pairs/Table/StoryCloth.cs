namespace Kelmo.Games.MesaPosta;

/// <summary>The tablecloth tells the week's story, a piece in each level.</summary>
sealed class StoryCloth : SceneObject
{
    static readonly TextStyle style = new(29, Cocoa, Weight.Bold) { Width = 1004, Height = 70 };

    readonly SpokenText voice = new();
    readonly Label words = new("", style);

    public StoryCloth() : base("Story", at: (0, -319))
    {
        Add(voice);
        Add(new SceneObject("Words", at: (-26, 0)) { words });
        Add(new SceneObject("Say again", at: (-582, 8)) { voice.Button(40) });
    }

    /// <param name="part">From 0 to 3: beginning, middle and end.</param>
    public void Tell(int part)
    {
        IReadOnlyList<Term> story = [.. ThemeBook.Now.Film.Scenes.Select(scene => scene.Moments.FirstOrDefault(moment => moment.Words is not null)?.Words).OfType<Term>()];
        voice.Text = words.Text = story[part * (story.Count - 1) / 3].Now;
    }
}
