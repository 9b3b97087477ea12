using Events;
using Kelmo.Games.LessonPlatformer;
using Npc;

namespace Cinematics;

/// <summary>Knows the told scenes, and calls them while somebody talks.</summary>
sealed class CinematicHandler(IReadOnlyDictionary<string, CinematicBase> scenes) : Component
{
    static readonly IReadOnlyDictionary<string, (int Moments, Func<Stage, CinematicBase> Make)> all = new Dictionary<string, (int, Func<Stage, CinematicBase>)>
    {
        ["baptism"] = (3, stage => new JoaoCinematic(stage)),
        ["wine"] = (1, stage => new WaterToWineCinematic(stage)),
        ["apostles"] = (1, stage => new TwelveApostleCinematic(stage)),
        ["rich man"] = (1, stage => new RichKidCinematic(stage)),
        ["later"] = (1, stage => new HighLightMessageCinematic(stage)),
        ["Lazarus"] = (2, stage => new LazaroCinematic(stage)),
        ["storm"] = (1, stage => new FloodCinematic(stage)),
        ["calm"] = (3, stage => new PedroFollowJesusCinematic(stage)),
        ["wind"] = (1, stage => new Aula15Cinematic(stage) { turnWindOn = true }),
        ["on the water"] = (4, stage => new Aula15Cinematic(stage)),
        ["memory"] = (3, stage => new PedroCinematic(stage)),
    };

    NpcScript? last;
    Sentence? line;
    SpokenText? voice;

    /// <summary>The scenes by the names that lessons give them, and with how many lines each goes on.</summary>
    public static IReadOnlyDictionary<string, int> Moments { get; } = all.ToDictionary(it => it.Key, it => it.Value.Moments);

    /// <summary>The scenes of a lesson, each on the stretch where it is told.</summary>
    public static SceneObject[] Of(Lesson lesson, Course course)
    {
        var scenes = new Dictionary<string, CinematicBase>();
        var told = new SceneObject("Told") { new CinematicHandler(scenes) };
        var screen = new Canvas("Told on the screen", order: 1500);
        foreach (var (i, person) in lesson.People.Index())
            foreach (string name in person.Lines.Select(line => line.Cue?.Scene).OfType<string>().Distinct())
            {
                var stage = new Stage(person, course, course.Parts.First(part => part.Person == i), screen);
                stage.Add(scenes[name] = all[name].Make(stage));
                told.Add(stage);
            }
        return [told, screen];
    }

    /// <summary>Whether somebody says the line that is heard now; nothing for the one whose talk it is.</summary>
    public bool IsSaidBy(string? who) => line?.By == who && voice is { IsSpeaking: true };

    protected override void OnCreated() => Object.Add(new GameEventListener { Event = LessonEvents.TalkGoesOn, Response = CallCinematics });

    protected override void OnFrame()
    {
        if (NpcDialogue.instance is not { dialogueStarted: true } talk || talk.currentNpc == last) return;
        last = talk.currentNpc;                                       // with his first line
        CallCinematics();
    }

    void CallCinematics()
    {
        if (NpcDialogue.instance is not { dialogueStarted: true, currentNpc: NpcScript npc } talk) return;
        line = npc.Person.For(AppController.USER_AGE)[talk.previousSentenceId];
        voice = Scenes.Find("Talk")?.Find<SpokenText>();
        if (npc.Object.Find<FigureView>() is FigureView body) body.TalksWhile = () => IsSaidBy(null);
        if (line.Cue is Cue cue) scenes[cue.Scene].CallCinematic(cue);
    }
}
