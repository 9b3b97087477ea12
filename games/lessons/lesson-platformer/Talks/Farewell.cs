using Npc;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What somebody calls after Kiro, who may run on: he hears it on the way.</summary>
sealed class Farewell : SceneObject
{
    const float Wide = 740, High = 84, Rest = 0.6f, Face = 0.62f;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Wide, High, 40, Milk, 7, gleam: false));

    readonly SpokenText voice = new();
    readonly Label words = new("", Ui.Reading(Wide - 140, 30) with { Height = High - 14, Lines = 2 });
    readonly Image face = new();
    readonly Queue<(Picture Face, string Words)> later = new();
    float silent;

    /// <summary>As far to the right as it goes: whoever runs there is seen further to the left, also when he is high up.</summary>
    public Farewell() : base("Farewell", Place.Top(54, 258), active: false)
    {
        Add(voice);
        Add(new SceneObject("Paper")
        {
            new Image(paper), new SceneObject("Words", at: (40, 0)) { words }, new SceneObject("Face", at: (44 - Wide / 2, 0), scale: Face) { face },
            new PopIn(seconds: 0.25f),
        });
        Add(new EachFrame(() =>
        {
            silent = voice.IsSpeaking ? 0 : silent + Time.Delta;
            if (NpcDialogue.instance is { dialogueStarted: true }) Active = false;
            else if (silent > Rest) Go();
        }));
    }

    public void Call(params IEnumerable<(Picture Face, string Words)> lines)
    {
        later.Clear();
        foreach (var line in lines) later.Enqueue(line);
        Active = false;
        Go();
    }

    void Go()
    {
        Active = later.TryDequeue(out var line);
        if (!Active) return;
        (face.Picture, words.Text, silent) = (line.Face, Ui.InEvenLines(line.Words, words.Style), 0);
        voice.Text = line.Words;
    }
}
