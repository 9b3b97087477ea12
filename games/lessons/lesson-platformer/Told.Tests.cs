/*
 * Plays a small made-up lesson for each told scene, with the real game around it, and checks what
 * the scene leaves behind: taps, view, controls and Kiro's freedom to walk. Open builds that
 * lesson, loads it and sets Kiro near the one who tells; the tests then let a fair player go on
 * until the talk reaches the state they look at. One test needs no play and reads a changed lesson
 * file instead.
 */
using Cinematics;
using Kelmo.Games.LessonPlatformer;
using Managers;
using Npc;
using PlayerScripts;
using Settings;

namespace Kelmo.Tests.Games;

/// <summary>Scenes that are told in the middle of a talk.</summary>
public sealed class LessonPlatformerTold
{
    static readonly Term words = new("Olhe!", "Look!", "¡Mira!");

    /// <summary>
    /// Taken from the handler's own table, so a scene that is added there is tested here, too.
    /// </summary>
    public static TheoryData<string> Names => [.. CinematicHandler.Moments.Keys];

    /// <summary>Whatever happens in it, the child can go on afterwards, or the lesson is over.</summary>
    [Theory, MemberData(nameof(Names))]
    public void A_told_scene_ends_and_Kiro_can_go_on(string scene)
    {
        using Play play = Open(scene, out NpcScript person);
        NpcDialogue talk = play.Find<NpcDialogue>();
        bool wasSilent = false;
        play.Until(() => talk.dialogueStarted, seconds: 10, meanwhile: play.Fairly);
        play.Until(() => !talk.dialogueStarted, seconds: 60, meanwhile: () =>
        {
            // Noted in each frame of the talk, since taps are held back only while a moment is
            // being told.
            wasSilent |= !talk.canSkipSentence;
            play.Fairly();
        });
        // "later" first waits for the end of the talk, and taps lead on during that wait.
        Assert.True(wasSilent || scene == "later" || scene == "apostles");
        if (scene is "apostles" or "Lazarus")
        {
            play.Until(() => play.Find<DialogueScript>().gamePhase == DialogueScript.GamePhases.Ending, seconds: 5);
            return;
        }
        SceneObject kiro = play.Find<PlayerCollider>().Object;
        play.Until(() => Scenes.Find("Input") is { IsActive: true } && !play.Find<PlayerCollider>().forcingMovement, seconds: 15, meanwhile: play.Fairly);
        float from = kiro.X;
        play.Press(Key.Right, 1.5f);
        Assert.InRange(kiro.X - from, 8, 12);
        Assert.True(MathF.Abs(Camera.Position.X - kiro.X) < 7, "the view has come back");
        Assert.Equal(LevelScene.HalfHeight, Camera.HalfHeight);
        Assert.True(talk is { canSkipSentence: true, canDisableNpcTitle: true });
    }

    /// <summary>And the edge cuts nobody off.</summary>
    [Fact]
    public void Kiro_feels_with_who_is_sad_until_Lazarus_lives()
    {
        using Play play = Open("Lazarus", out _, who: "sad Peter");
        NpcDialogue talk = play.Find<NpcDialogue>();
        play.Until(() => talk.dialogueStarted, seconds: 20, meanwhile: play.Fairly);
        Assert.True(talk.IsSad);
        // The id has passed the last index, so no line is left to come: for "Lazarus" Open writes
        // 1 + 2 × 2 = 5 lines, and this waits for 5.
        play.Until(() => talk.currentSentenceId == talk.currentNpc!.Person.For(AppController.USER_AGE).Length, seconds: 60, meanwhile: play.Fairly);
        Assert.False(talk.IsSad);
        Assert.InRange(play.Find<PlayerCollider>().Object.X, Camera.Area.Least.X + 0.7f, Camera.Position.X);
    }

    /// <summary>Taps in the middle of it change nothing.</summary>
    [Fact]
    public void Nobody_taps_the_baptism_away()
    {
        using Play play = Open("baptism", out _);
        NpcDialogue talk = play.Find<NpcDialogue>();
        play.Until(() => !talk.canSkipSentence, seconds: 20, meanwhile: play.Fairly);
        int line = talk.previousSentenceId;
        // The baptism's moment is still being told, so neither the screen nor the key may lead on
        // from the line noted above.
        for (int i = 0; i < 20; i++)
        {
            play.Tap(new System.Numerics.Vector2(0, 60));
            play.Press(Key.Enter);
        }
        Assert.Equal(line, talk.previousSentenceId);
    }

    [Fact]
    public void After_later_Kiro_stands_before_the_next_lamp_and_cannot_go_back()
    {
        using Play play = Open("later", out NpcScript person);
        Part next = play.Find<Journey>().Course.Parts.First(part => part.From > person.Object.X);
        play.Until(() => Scenes.Find("Highlight") is { IsActive: true }, seconds: 30, meanwhile: play.Fairly);
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 10, meanwhile: () => play.Tap(new System.Numerics.Vector2(0, 60)));
        play.Press(Key.Left, 1);
        // The scene sets Kiro 2 past the part's beginning and a wall 1 wide around 0.5 before it.
        // A second to the left therefore brings him up against the wall, not back into the part he
        // came from.
        Assert.InRange(play.Find<PlayerCollider>().Object.X, next.From, next.From + 1);
        play.Press(Key.Right, 0.3f);
        Assert.InRange(play.Find<PlayerCollider>().checkPointPos.X, next.From, next.From + 3);
    }

    /// <summary>
    /// Each line takes the place of "&gt; wine", which goes on once. "party" is no key of the
    /// handler's table; "baptism" is one, but asks for 3 lines with its cue and gets 1.
    /// </summary>
    public static TheoryData<string, string> Mistakes => new()
    {
        { "> party", "nobody tells \"party\"" },
        { "> baptism", "goes on 1 times, and should 3 times" },
    };

    [Theory, MemberData(nameof(Mistakes))]
    public void Who_writes_a_lesson_is_told_what_is_wrong_with_a_scene(string line, string told)
    {
        using var world = new World();
        string[] lines = new GameFiles(LessonPlatformer.Folder).Lines("lessons/5.txt");
        // Without this line in the lesson nothing would be replaced, and the test would say
        // nothing about the mistake.
        Assert.Contains("> wine", lines);
        IEnumerable<string> changed = lines.Select(it => it == "> wine" ? line : it);
        Assert.Contains(told, Assert.Throws<FormatException>(() => new LessonReader(5, "lessons/5.txt").Read(changed)).Message);
    }

    /// <summary>A lesson whose last person tells it, or the second one if there is a second part to go to.</summary>
    static Play Open(string scene, out NpcScript person, string who = "Peter")
    {
        // A line with the cue, then one without, so that the talk also goes on between two
        // moments. The pair is repeated as often as the scene goes on: "baptism" gets 1 + 3 × 2 =
        // 7 lines.
        Sentence[] moment = [new(words, Cue: new Cue(scene, words)), new(words)];
        Sentence[] lines = [new(words), .. Enumerable.Repeat(moment, CinematicHandler.Moments[scene]).SelectMany(it => it)];
        var silent = new Bystander("Andrew", words, new Sentence(words));
        Bystander teller = new(who, words, lines);
        // "later" moves Kiro to the part after the teller's, so somebody has to stand behind him
        // in the list.
        Bystander[] people = scene == "later" ? [silent, teller, silent] : [silent, silent, teller];
        var lesson = new Lesson(["Sea", "Sea night"], ["leap", "throw", "wait"], people) { Number = 15 };
        Play play = Play.Game(LessonPlatformer.Folder);
        World.Current.Scenes.Shell.Add("Told", to =>
        {
            LessonScene.Build(to, lesson, new BT_GameSettings());
        });
        Scenes.Load("Told");
        play.Until(() => Scenes.Find<PlayerCollider>() is { gameStarted: true }, seconds: 30, meanwhile: play.Fairly);
        person = Scenes.FindAll<NpcScript>().First(it => it.myAttributes.npcId == Array.IndexOf(people, teller));
        // Four to the left of the teller, which spares the test the way through the course.
        play.Find<PlayerCollider>().Object.WorldPosition = person.Object.WorldPosition - new System.Numerics.Vector2(4, 0);
        return play;
    }
}
