using Kelmo.Films;
using SkiaSharp;

namespace Brotevo;

/// <summary>
/// Shows a <see cref="MomentFile"/> in the middle of the level, at its sign. It begins in a talk, after the words that week.json names,
/// or when Kiro comes near. He stands still meanwhile, but for what the child does to let it go on.
/// </summary>
sealed class Moment : ScriptedNpc
{
    /// <summary>How it is called in signs.json; another file than moment.txt is named after it.</summary>
    public const string Sign = "moment";

    /// <summary>Who stands so near talks in it, and isn't drawn a second time.</summary>
    const float Near = 10;

    /// <summary>The view is on it before anybody moves.</summary>
    const float ViewComes = 0.7f;

    /// <summary>Half of the places on which one is played.</summary>
    public const int Ground = 6;

    /// <summary>The hand lies before all that grows there.</summary>
    const int InFront = 100;

    const float Before = 5, High = 16, FliesFor = 0.55f, FliesHigh = 1.6f;

    /// <summary>So long its end is seen at least, and so long after the last balloon, before a panel with words comes.</summary>
    const float EndIsSeen = 3, EndWithoutWords = 1.5f;

    static readonly AudioClip touch = Sounds.Effect("pop"), whoosh = Sounds.Effect("whoosh"), crumbles = Sounds.Effect("crash");

    readonly MomentFile file;
    readonly Stage stage;
    readonly SceneObject kiro;
    NpcBehaviour[] talkers = [];
    string speaker = "";
    double speaksUntil, restsUntil;

    Moment(MomentFile file, Stage stage, SceneObject kiro) => (this.file, this.stage, this.kiro) = (file, stage, kiro);

    /// <summary>What the child is to tap now.</summary>
    public SceneObject? Wanted { get; private set; }

    /// <summary>The child is to jump: the hand of <see cref="ControlsPanel"/> is on that button.</summary>
    public bool WantsJump { get; private set; }

    /// <summary>It is being seen.</summary>
    public bool IsShown { get; private set; }

    /// <summary>From near by.</summary>
    public bool IsNear => file.IsNear;

    /// <summary>He talks about it, or plays in it.</summary>
    public bool Has(NpcBehaviour talker) => talkers.Contains(talker);

    public static bool IsMeant(string words) => words == Sign || words.StartsWith(Sign + " ", StringComparison.Ordinal);

    public static string FileOf(string words) => words == Sign ? Sign : words[(Sign.Length + 1)..];

    /// <summary>Where a moment is seen. Nothing large grows so near: that belongs to those who play.</summary>
    public static IEnumerable<int> PlacesIn(IReadOnlyDictionary<char, string> signs, LevelMap map) =>
        map.Signs.Where(it => IsMeant(signs.GetValueOrDefault(it.Sign, ""))).Select(it => it.X);

    /// <summary>Whether a moment near this place draws somebody.</summary>
    public static bool Shows(string figure, Vector2 foot, WeekFile week, LevelMap map) =>
        PlacesOf(week, map).Any(it => MathF.Abs(it.X - foot.X) < Near && week.Moments[it.File].Players.Contains(NameOf(figure)));

    public static SceneObject Make(string words, Vector2 foot, WeekFile week, LevelMap map, SceneObject kiro)
    {
        MomentFile file = week.Moments[FileOf(words)];
        SceneObject place = Stage.Of(file.Moments, isLine: true);
        var moment = new Moment(file, place.Get<Stage>(), kiro);
        foreach (SceneObject player in place.Children)
            if (player.Find<FigureView>() is FigureView person && IsHeard(player.Name))
                person.TalksWhile = () => moment.IsSpeaking(player.Name);
        var teller = new SceneObject("Teller") { moment };
        bool isTold = week.People.Index().Any(it => it.Item.Moment is not null && MathF.Abs(map.PlaceOf((char)('1' + it.Index)).X - foot.X) < Near);
        if (!isTold)
            teller.Add(new SceneObject("Ear", at: (-Before, High / 2), tag: Tags.NPC_TAG, layer: Layers.Still) { new BoxCollider(new Vector2(0.5f, High)) });
        moment.MeetingPlace = foot - new Vector2(Before - 0.5f, 0);
        return new SceneObject("Moment", foot) { new SceneObject("Players", scale: LevelScene.Pixel / Stage.Scale, order: -1) { place }, teller };

        bool IsHeard(string name) => file.Speakers.Contains(name) || week.People.Any(it => NameOf(it.Figure) == name);
    }

    /// <summary>Where somebody is seen who talks: who has played in a moment stands where it has left him.</summary>
    public static Vector2 PlaceOf(NpcBehaviour talker)
    {
        Vector2 foot = talker.Object.WorldPosition;
        string name = NameOf(talker.Object.Name);
        Moment? moment = Scenes.FindAll<Moment>().FirstOrDefault(it => MathF.Abs(it.Object.WorldPosition.X - foot.X) < Near && it.file.Players.Contains(name));
        return moment?.stage.Find(name).Object.WorldPosition ?? foot;
    }

    /// <summary>What the face of somebody who talks shows now, be it in a moment; animals show nothing.</summary>
    public static Mood? MoodOf(NpcBehaviour talker)
    {
        if (talker.Object.Find<FigureView>() is FigureView body) return body.Mood;
        string name = Wardrobe.Plain(talker.Object.Name);
        Moment? moment = Scenes.FindAll<Moment>().FirstOrDefault(it => it.Has(talker) && it.file.Players.Contains(name));
        return moment?.stage.Find(name).Object.Find<FigureView>()?.Mood;
    }

    /// <summary>Lets the moment next to somebody go on in his talk.</summary>
    public static Action<Action> In(Vector2 foot) => then =>
        Scenes.FindAll<Moment>().MinBy(it => MathF.Abs(it.Object.WorldPosition.X - foot.X))!.Run(then, _ => { });

    protected override void OnFirstFrame()
    {
        talkers = [.. Scenes.FindAll<NpcBehaviour>().Where(npc => npc != this && MathF.Abs(npc.Object.WorldPosition.X - Object.WorldPosition.X) < Near)];
        stage.Play(file.Opening);
    }

    protected override IEnumerator<Wait> Story()
    {
        HudManager.Instance.HandleCinematic();
        IsShown = true;
        yield return Wait.Seconds(ViewComes);
        foreach (MomentStep step in file.Steps)
            for (int i = 0; i < (step.Cause?.Times ?? 1); i++)
            {
                if (step.Cause is Cause cause) yield return Run(Happen(cause));
                foreach (Beat beat in step.Beats) yield return Run(Show(beat));
            }
        yield return Shows(() => Time.Now >= restsUntil);
        stage.EndSparkling();
        foreach (NpcBehaviour talker in talkers) FeelAsSeen(talker);
        IsShown = false;
    }

    /// <summary>Who came in a mood of his own has in his further words the face with which the moment has left him.</summary>
    void FeelAsSeen(NpcBehaviour talker)
    {
        string figure = talker.Object.Name, name = Wardrobe.WithoutMood(figure);
        if (name != figure && file.Players.Contains(Wardrobe.Plain(name)) && stage.Find(Wardrobe.Plain(name)).Object.Find<FigureView>() is FigureView seen)
            talker.NpcSprite = Wardrobe.Face(name, seen.Mood);
    }

    /// <summary>Whatever mood he is in when he talks.</summary>
    static string NameOf(string figure) => Wardrobe.Plain(Wardrobe.WithoutMood(figure));

    static IEnumerable<(float X, string File)> PlacesOf(WeekFile week, LevelMap map) =>
        from it in map.Signs
        let words = week.Signs.GetValueOrDefault(it.Sign, "")
        where IsMeant(words)
        select (it.X + 0.5f, FileOf(words));

    bool IsSpeaking(string name) => (speaker == name && Time.Now < speaksUntil)
        || (TextWriter.Typing && talkers.Any(npc => npc.State != NPCstates.None && npc.SpeaksHimself && NameOf(npc.Object.Name) == name));

    IEnumerator<Wait> Happen(Cause cause)
    {
        if (cause.On == "")
        {
            HudManager.Instance.HandleRunning();
            KiroController steered = kiro.Get<KiroController>();
            steered.OnNPCFinishTalk();
            SceneObject[] arrows = [.. new[] { "Left", "Right" }.Select(Scenes.Find).OfType<SceneObject>()];
            foreach (SceneObject arrow in arrows) arrow.Active = false;             // who ran away would see nothing of it
            WantsJump = true;
            yield return Wait.Until(() => !steered.m_grounded && steered.m_velocity.Y > 4);
            WantsJump = false;
            foreach (SceneObject arrow in arrows) arrow.Active = true;
            steered.OnNPCStartTalk();
            HudManager.Instance.HandleCinematic();
            yield break;
        }
        SceneObject player = stage.Find(cause.On).Object;
        SKRect room = player.Find<Visual>()!.Bounds;
        bool isTapped = false;
        Wanted = new SceneObject("Touch")
        {
            new Touch(room, () => isTapped = true) { Key = Key.Space, OtherKey = Key.Enter, Sound = touch },
            new SceneObject("Hand", scale: LevelScene.Pixel / player.WorldScale, order: InFront) { new PointingHand(new Vector2(room.MidX, -room.MidY)) },
        };
        player.Add(Wanted);
        yield return Wait.Until(() => isTapped);
        Wanted.Destroy();
        Wanted = null;
        if (cause.Thrown is string thing) yield return Throw(thing, player.WorldPosition + new Vector2(0, -room.MidY * player.WorldScale));
    }

    /// <summary>Out of Kiro's hand.</summary>
    Tween Throw(string thing, Vector2 goal)
    {
        whoosh.Play();
        Vector2 from = kiro.WorldPosition + new Vector2(0.6f, 1.7f);
        var thrown = new SceneObject("Thrown", from, LevelScene.Pixel, order: 5) { new Image(Ui.Centred(Wardrobe.Picture(thing), 60)) };
        kiro.Parent!.Add(thrown);
        return thrown.Change(0, 1, FliesFor, t =>
        {
            thrown.WorldPosition = Vector2.Lerp(from, goal, t) + new Vector2(0, FliesHigh * 4 * t * (1 - t));
            thrown.Angle = -540 * t;
        }, Ease.Linear).Then(thrown.Destroy);
    }

    IEnumerator<Wait> Show(Beat beat)
    {
        foreach (FilmSound sound in beat.Moment.Sounds) Object.Later(sound.After, () => Sounds.Effect(sound.Name).Play());
        if (beat.Opens != "")
        {
            crumbles.Play();
            Scenes.Find<Placed>()!.Open(beat.Opens, around: Object.WorldPosition.X);
        }
        Routine[] acts = stage.Play(beat.Moment);
        double begun = Time.Now;
        SceneObject? call = null;
        if (beat.Words is Term words)
        {
            speaker = Wardrobe.Plain(beat.Speaker!);
            speaksUntil = Time.Now + Call.SecondsOf(words.Now);
            SceneObject player = stage.Find(speaker).Object;
            Object.Parent!.Add(call = Call.Over(() => player.WorldPosition + new Vector2(0, -player.Find<Visual>()!.Bounds.Top * player.WorldScale), words.Now));
        }
        yield return Shows(() => Time.Now >= speaksUntil && HaveActed());
        if (Time.Now < speaksUntil) call!.Destroy();
        speaksUntil = Math.Min(speaksUntil, Time.Now);
        restsUntil = Math.Max(begun + EndIsSeen, speaksUntil + EndWithoutWords);
        stage.Hurry();
        yield return Wait.Until(HaveActed);

        bool HaveActed() => acts.All(act => act.IsDone);
    }

    /// <summary>All of somebody can be tapped.</summary>
    sealed class Touch(SKRect room, Action onClick) : Button(onClick)
    {
        const float Least = 110;

        public override IEnumerable<Picture> Pictures => [];

        public override SKRect Bounds { get; } = SKRect.Inflate(room, MathF.Max(0, (Least - room.Width) / 2), MathF.Max(0, (Least - room.Height) / 2));

        public override void Draw(Painter painter) { }

        protected override bool IsSolidAt(float x, float y) => true;
    }
}
