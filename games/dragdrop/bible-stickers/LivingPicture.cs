using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The finished drawing as in the film: everybody does what the story tells, with its sounds and the narrator's words.</summary>
public sealed class LivingPicture : Component
{
    const float Breath = 0.5f;

    static readonly TextStyle narration = Ui.Reading(1030, 32) with { Height = 104 };

    /// <summary>There is nothing to do while it plays, but small hands tap, and something answers.</summary>
    static readonly Template stars = Bursts.Stars();

    readonly FilmScene scene;
    readonly SceneObject drawing, stage;
    readonly SpokenText voice = new();
    readonly Label words = new("", narration);
    readonly Dictionary<string, AudioClip> sounds;

    /// <param name="drawing">It goes when the story begins.</param>
    public LivingPicture(FilmScene scene, SceneObject drawing)
    {
        (this.scene, this.drawing) = (scene, drawing);
        sounds = scene.Moments.SelectMany(moment => moment.Sounds).Select(sound => sound.Name).Distinct().ToDictionary(name => name, Sounds.Effect);
        stage = Stage.Build(scene, () => voice.IsSpeaking);
        Page = new SceneObject("Page", at: (0, Pictures.StripTop), active: false)
        {
            voice, new Prop(Pictures.Strip),
            new SceneObject("Words", at: (0, -74)) { words },
        };
    }

    /// <summary>Below the picture, in front of all who play.</summary>
    public SceneObject Page { get; }

    public IEnumerator<Wait> Tell()
    {
        drawing.Active = false;
        Object.Add(stage);
        Page.Active = stage.Active = true;
        foreach (FilmMoment moment in scene.Moments)
        {
            Routine[] acts = stage.Get<Stage>().Play(moment);
            foreach (FilmSound sound in moment.Sounds) Object.Later(sound.After, () => sounds[sound.Name].Play(0.6f));
            voice.Text = moment.Words?.Now ?? "";
            words.Text = Ui.InEvenLines(voice.Text, narration);
            yield return Wait.Until(() => !voice.IsSpeaking && acts.All(act => act.IsDone));
            yield return Wait.Seconds(Breath);
        }
    }

    protected override void OnFrame()
    {
        if (Page.Active && Input.Pointer.WentDown) stars.Copy(Page, at: Input.Pointer.Position);
    }

    /// <summary>The level after this one, or one that doesn't exist.</summary>
    public required int Next { get; init; }

    /// <summary>Painted while the child is still at work.</summary>
    protected override void OnFirstFrame()
    {
        Scenes.PaintAhead(stage);
        if (Next <= Levels.Count) Run(Sheet.Prepare(Next));
    }
}
