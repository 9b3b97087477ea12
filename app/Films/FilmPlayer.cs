using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>Leads through a film. Only the arrow goes on to what comes next: small children tap on the people whom they see, and these hop.</summary>
public sealed class FilmPlayer(Film film, Term title) : Component
{
    const float CutSeconds = 0.35f, Breath = 0.7f, TitleSeconds = 2.2f;

    /// <summary>What nobody speaks of is the story's great moment: it can be looked at.</summary>
    const float LeastInSilence = 3;

    /// <summary>Who can't hear reads, slowly: so long stays a page for each of its words.</summary>
    const float SecondsToRead = 0.6f;

    readonly AudioClip[] speech = [.. film.Scenes.SelectMany(scene => scene.Moments).Select(moment => moment.Words).OfType<Term>().Prepend(title).Select(Speech)];
    readonly Dictionary<string, AudioClip> sounds = film.Scenes.SelectMany(scene => scene.Moments).SelectMany(moment => moment.Sounds)
        .Select(sound => sound.Name).Distinct().ToDictionary(name => name, Sounds.Effect);
    SceneObject? stage;
    Voice? voice;
    bool goesOn;

    /// <summary>Which one is told now.</summary>
    public int Scene { get; private set; }

    public required Label words;
    public required SceneObject curtain, strip, opening, end;

    public bool IsOver => end.Active;

    /// <summary>Made and painted with the screen. The others follow while the film plays.</summary>
    public SceneObject FirstStage => stage ??= Build(0);

    public void GoOn() => goesOn = true;

    protected override void OnFirstFrame() => Run(Show());

    /// <summary>Who leaves hears neither the narrator nor the film's wind and waves any more.</summary>
    protected override void OnDisabled()
    {
        voice?.Stop();
        foreach (AudioClip sound in sounds.Values) AudioController.Instance.StopSound(sound, exclusive: true);
    }

    static AudioClip Speech(Term words) => Sounds.Speech(words.Now, (Tongue)LocalizationManager.Instance.CurrentLanguage);

    IEnumerator<Wait> Show()
    {
        strip.Active = false;
        int said = 1;
        SceneObject? coming = null;
        Say(speech[0]);
        yield return curtain.FadeTo(0, CutSeconds);
        yield return Wait.Until(Enough(TitleSeconds));
        for (int i = 0; i < film.Scenes.Count; i++)
        {
            Scene = i;
            SceneObject next = i == 0 ? FirstStage : coming!;
            yield return curtain.FadeTo(1, CutSeconds);
            (i > 0 ? stage! : opening).Destroy();
            if (i > 0) Object.Add(stage = next);
            next.Active = true;
            if (i + 1 < film.Scenes.Count) Scenes.PaintAhead(coming = Build(i + 1));
            Stage players = next.Get<Stage>();
            foreach (FilmMoment moment in film.Scenes[i].Moments)
            {
                Routine[] acts = players.Play(moment);
                double least = Time.Now + Least(moment.Words);
                Tween? cut = moment == film.Scenes[i].Moments[0] ? curtain.FadeTo(0, CutSeconds) : null;
                foreach (FilmSound sound in moment.Sounds)
                    strip.Parent!.Later(sound.After, () => sounds[sound.Name].Play(0.6f));
                strip.Active = true;
                words.Text = FilmScreen.Narration(moment.Words);
                if (moment.Words is not null) Say(speech[said++]);
                goesOn = false;
                // Also who presses all the time sees each picture: one cut right after the other would flash.
                yield return Wait.Until(() => cut is not { IsDone: false } && (goesOn || (!voice!.IsPlaying && Time.Now >= least && acts.All(act => act.IsDone))));
                players.Hurry();
                yield return Wait.Until(() => acts.All(act => act.IsDone));
                if (!goesOn) yield return Wait.Until(Enough(Breath));
            }
        }
        voice?.Stop();
        strip.Active = false;
        end.Active = true;
    }

    static float Least(Term? words) => words is null ? LeastInSilence : words.Now.Split(' ').Length * SecondsToRead - Breath;

    SceneObject Build(int scene)
    {
        SceneObject built = Stage.Build(film.Scenes[scene], () => voice?.IsPlaying == true);
        foreach (FilmActor actor in built.Tree().SelectMany(it => it.Components.OfType<FilmActor>()).ToArray()) actor.LetTap();
        return built;
    }

    void Say(AudioClip clip)
    {
        voice?.Stop();
        voice = World.Current.Mixer.Play(clip);
    }

    /// <summary>So many seconds, or less when the child taps.</summary>
    Func<bool> Enough(float seconds)
    {
        goesOn = false;
        double end = Time.Now + seconds;
        return () => goesOn || Time.Now >= end;
    }
}
