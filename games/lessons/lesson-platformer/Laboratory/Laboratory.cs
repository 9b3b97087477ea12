using System.Collections.Concurrent;
using Managers;
using PlayerScripts;
using static Managers.DialogueScript;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Something that the doctor shows on his board with a line.</summary>
sealed class Exhibit : SceneObject
{
    public Exhibit(string name, GamePhases phase, int line, params SceneObject[] what) : base(name, active: false)
    {
        (Phase, Line) = (phase, line);
        IsFarOff = true;                                              // painted while the title is looked at
        Add(new PopIn(seconds: 0.35f));
        foreach (SceneObject it in what) Add(it);
    }

    public GamePhases Phase { get; }

    public int Line { get; }

    /// <summary>With this line.</summary>
    public bool WasShown { get; set; }
}

/// <summary>The doctor's laboratory, where each lesson begins and ends.</summary>
sealed class Laboratory : SceneObject
{
    const float Floor = -318, BoardWide = 760, BoardHigh = 374, BoardAt = 90, PaperWide = 780;

    /// <summary>The pictures on the board: the same when the lesson opens again, and painted while the menu is looked at.</summary>
    static readonly LastWeek stories = new();

    static readonly Picture walls = Scenery.Laboratory, paper = Pen.Draw(pen => Wood.Box(pen, PaperWide, 136, 34, Milk, 9, gleam: false)),
        face = Portraits.Round(Cast.DoctorRavevod, Sky, 70), sign = Pen.Draw(pen => Wood.Box(pen, 370, 54, 26, Milk, 5, gleam: false)),
        nameplate = Pen.Draw(pen => Wood.Box(pen, 620, 78, 30, Coral, 7, gleam: false)),
        board = Ui.Framed(Pen.Draw(pen => pen.Mark(Shape.Box(-100, -60, 200, 120, 0), Mix(Night, Plum, 0.45f))), BoardWide, BoardHigh);

    readonly SpokenText voice = new() { WaitsToBeAsked = true };      // else he repeats his first words when Kiro is back
    readonly SceneObject room, title, speech;
    readonly Person doctor, runner;
    readonly bool hasSadNews;
    readonly Farewell farewell;
    readonly DialogueScript script;
    readonly Equipment equipment;
    readonly Preview preview;
    readonly string task;
    readonly ThemeBook theme;

    /// <summary>Their parts of the film, from 0 to 1.</summary>
    readonly float beginOfStory, endOfStory, takenHome;

    public Laboratory(Lesson lesson, Farewell farewell) : base("Laboratory")
    {
        this.farewell = farewell;
        equipment = new Equipment(lesson.Number);
        preview = new Preview(equipment.Won is int next ? equipment.Picture(next) : null);
        theme = ThemeBook.Of((AppConstants.Theme)lesson.Number);
        (beginOfStory, endOfStory, takenHome) = (PartOf(lesson.Begins) ?? 0.3f, PartOf(lesson.Ends) ?? 0.9f, PartOf(lesson.Home) ?? 1);
        Opening = InLines([.. lesson.Before.Take(1).Select(line => line.Now)]);
        task = lesson.Before.Skip(1).Select(line => line.Now).FirstOrDefault("");
        Ending = InLines([.. lesson.After.Select(line => line.Now), Prize(), AttributesManager.Says(theme.Film.TakeHome)]);
        Exhibits = [.. ExhibitsOf()];
        script = new DialogueScript(this);
        hasSadNews = lesson.HasSadNews;
        Gesture? first = hasSadNews ? Gesture.Sorry : null;
        doctor = new Person(Cast.DoctorRavevod, at: (-490, Floor), scale: 1.75f, first, also: [Gesture.Idle], name: "Doctor");
        doctor.View.TalksWhile = () => voice.IsSpeaking;
        runner = new Person(PlayerLook.Kiro, at: (500, Floor), scale: 1.7f, first, also: [Gesture.Cheer, Gesture.Glad], name: "Kiro");
        speech = Speech();
        title = Title(lesson.Number);
        Add(script);                                                  // hears that Kiro is at the gate, also while nobody sees the room
        Add(room = new SceneObject("Room")
        {
            new Image(walls), voice,
            new SceneObject("Shine", at: (0, BoardAt), scale: 2.2f) { new Image(Looks.Glow) },
            new SceneObject("Anywhere") { new TapArea(1280, 720), new Tap(script.Touch) },
            new SceneObject("Board", at: (0, BoardAt)) { new Image(board), Exhibits },
            doctor, runner, speech, title,
        });
    }

    public IReadOnlyList<string> Opening { get; }

    public IReadOnlyList<string> Ending { get; }

    /// <summary>In the order in which they come, should two belong to one line.</summary>
    public Exhibit[] Exhibits { get; }

    public Label Words { get; } = new("", Ui.Reading(PaperWide - 190, 36) with { Height = 108 });

    public void Begin() => title.Active = false;

    public void ClearBoard()
    {
        foreach (Exhibit it in Exhibits) it.Active = false;
    }

    /// <summary>The paper comes with his words.</summary>
    public void Say(string line)
    {
        speech.Active = speech.Child("Paper")!.Active = true;
        voice.Text = line.Replace('\n', ' ');
    }

    /// <summary>The board shows something else now, which his last words don't speak of.</summary>
    public void PutPaperAway() => speech.Child("Paper")!.Active = false;

    /// <summary>Kiro cheers if there is reason to, and the laboratory gives way to the land.</summary>
    public void Leave(float seconds, Action then)
    {
        voice.Hush();
        speech.Active = false;
        if (!hasSadNews) runner.View.Do(Gesture.Cheer);
        room.FadeTo(0, seconds).Then(() =>
        {
            room.Active = false;
            then();
            if (task != "") farewell.Call((face, task));
        });
    }

    /// <summary>Kiro is back, and the board shows already how the story ends. The land is seen a little longer: he has just gone through its gate.</summary>
    public void Return(float seconds, Action then)
    {
        runner.View.Do(Gesture.Glad);
        doctor.View.Do(Gesture.Idle);
        var ahead = new SceneObject("Ahead", scale: 1 / Camera.Zoom) { Story(theme, endOfStory, height: 0) };
        Scenes.PaintAhead(ahead);                                     // else the board is empty at his first words
        Exhibit first = Exhibits.First(it => it.Phase == GamePhases.Ending);
        foreach (Exhibit it in Exhibits) it.Active = it == first;
        room.Active = true;
        room.FadeTo(1, seconds, Ease.InCubic).Then(then);
    }

    SceneObject Speech() => new("Speech", at: Place.Bottom(92), active: false)
    {
        new SceneObject("Paper") { new Image(paper), new SceneObject("Words", at: (-56, 0)) { Words } },
        LeadsOn("Next", new(PaperWide / 2 - 68, 0), Icon.Next, radius: 58),
    };

    SceneObject Title(int number) => new("Title")
    {
        Story(theme, 0),
        new SceneObject("Name", at: (0, BoardAt + BoardHigh / 2 + 12))            // over the board: it hides nobody's face
        {
            new Image(nameplate), new SceneObject("Word") { new Label(AttributesManager.Says(theme.Theme.Title), Ui.Title(48) with { Width = 570, Lines = 1 }) },
        },
        new SceneObject("Number", at: (0, -108))
        {
            new Image(sign), new SceneObject("Word") { new Label($"{Says("week")} {number:00}  ·  {Says("level")} {number:00}", Plate.Style) },
        },
        LeadsOn("Begin", new(0, -226), Icon.Play, radius: 74),
    };

    SceneObject LeadsOn(string name, Vector2 at, Icon icon, float radius)
    {
        var button = new SceneObject(name, at)
        {
            new Beckon(), new RoundButton(icon, Olive, script.Touch, radius) { Key = Key.Enter, OtherKey = Key.Space, Sound = null },
        };
        button.Add(WayOn.HandFor(button, () => !preview.IsActive || !preview.HasHand, anywhere: true));
        return button;
    }

    /// <summary>What he says about the armour.</summary>
    string Prize() => equipment.Won is int won ? string.Format(null, Says("won"), AttributesManager.Says(Equipment.NameOf(won)))
        : equipment.IsWhole ? "" : Says("all-to-win");

    static string Says(string term) => AttributesManager.Says(Texts.All(term));

    string[] InLines(IEnumerable<string> lines) => [.. lines.Where(line => line != "").Select(line => Ui.InEvenLines(line, Words.Style))];

    /// <summary>The story and the armour, each with the line that belongs to it. What to do is called after Kiro when he may run.</summary>
    IEnumerable<Exhibit> ExhibitsOf()
    {
        yield return new Exhibit("Story", GamePhases.Starting, 0, Story(theme, beginOfStory, height: 0));
        yield return new Exhibit("End of the story", GamePhases.Ending, 0, Story(theme, endOfStory, height: 0));
        yield return new Exhibit("What to do", GamePhases.Starting, 0, preview);
        if (equipment.Won is int won) yield return new Exhibit("Won piece", GamePhases.Ending, 1, Large(equipment.Picture(won)));
        SceneObject[] all = [.. Row(piece => equipment.Has(piece) ? equipment.Picture(piece) : Equipment.Place(piece))];
        yield return new Exhibit("All pieces", GamePhases.Ending, Ending.Count - 2, all);
        yield return new Exhibit("What one takes home", GamePhases.Ending, Ending.Count - 1, Story(theme, takenHome, height: 0));
    }

    float? PartOf(int? scene) => (scene - 1f) / (theme.Film.Scenes.Count - 1);

    /// <summary>A scene of the week's film, from 0 to 1.</summary>
    static Prop Story(ThemeBook theme, float part, float height = BoardAt) =>
        new(stories.Of(theme.Theme.Number).Framed.GetOrAdd(part, _ => Ui.Framed(theme.StillAt(part), BoardWide, BoardHigh)), at: (0, height));

    static SceneObject Large(Picture piece) => new("Piece")
    {
        new SceneObject("Glow", scale: 0.8f) { new Image(Looks.Glow) }, new SceneObject("Look", scale: 1.9f) { new Image(piece) },
    };

    /// <summary>Side by side in two rows.</summary>
    static IEnumerable<SceneObject> Row(Func<int, Picture?> look)
    {
        Picture[] all = [.. Enumerable.Range(0, Equipment.Count).Select(look).OfType<Picture>()];
        int inRow = all.Length > 3 ? (all.Length + 1) / 2 : all.Length;
        for (int i = 0; i < all.Length; i++)
        {
            int row = i / inRow, count = Math.Min(inRow, all.Length - row * inRow);
            bool hasRows = all.Length > inRow;
            yield return new Prop(all[i], at: ((i % inRow - (count - 1) / 2f) * 200, hasRows ? 88 - 176 * row : 0), scale: hasRows ? 1 : 1.25f);
        }
    }

    /// <summary>Keeps the scenes of one week, for the screen that is painted ahead and the one that opens then: they are built on two threads.</summary>
    sealed class LastWeek
    {
        Stories stories = new(0);

        public Stories Of(int theme)
        {
            Stories known = stories;
            return known.Theme == theme ? known : stories = new(theme);
        }
    }

    /// <summary>Scenes of a week's film, by their part of it.</summary>
    sealed record Stories(int Theme)
    {
        public ConcurrentDictionary<float, Picture> Framed { get; } = [];
    }
}
