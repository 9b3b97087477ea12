using Kelmo.Films;

namespace Brotevo;

/// <summary>The doctor, his time gate and a board. It looks the same in every week; what is said stands in the week's folder.</summary>
sealed class LaboratoryScene
{
    const float Floor = -300;

    static readonly AudioClip before = Sounds.Music("laboratory"), after = Sounds.Music("laboratory", new Dress(Shift: 3, Pace: 1.06)),
        next = Sounds.Effect("page"), leap = Sounds.Effect("harp-up"), line = Sounds.Effect("pop");

    /// <summary>In a quiet week the doctor doesn't beam either.</summary>
    static readonly Gesture calm = Gesture.Idle with { Mood = Mood.Calm }, sorry = Gesture.Idle with { Mood = Mood.Sad };

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, 800, 170, 34, Milk, 9, gleam: false));

    readonly Label words = new("", Ui.Reading(550, 32) with { Align = SkiaSharp.SKTextAlign.Left, Height = 128 }), lastWords;
    readonly SpokenText voice = new();
    readonly RoundButton nextLine = new(Icon.Next, Olive, () => { }, radius: 52) { Key = Key.Right, OtherKey = Key.Enter, Sound = null };
    readonly GlassButton glass = new() { Sound = null };
    readonly Person doctor, kiro;
    readonly SceneObject speech, title, found = new("Found", at: (0, 40));
    readonly LaboratoryUIHolder ui;
    readonly WeekLaboratory laboratory;

    LaboratoryScene(Week week, WeekFile file)
    {
        lastWords = new("", words.Style);
        speech = Speech();
        var hero = (Figure)Wardrobe.Somebody(file.Kiro);
        bool isQuiet = hero.Mood == Mood.Sad;
        if (isQuiet && !BaseLaboratorySelection.IsBeforeLevel) hero = hero with { Mood = Mood.Happy };        // a hug and good news wait for him
        doctor = new Person(Cast.DoctorRavevod, at: (-496, Floor), scale: 1.75f, isQuiet ? calm : null, name: "Doctor");
        doctor.View.TalksWhile = () => TextWriter.Typing;
        kiro = new Person(hero, at: (548, Floor), scale: 1.6f, isQuiet ? null : Gesture.Glad);
        title = new("Title") { new TapArea(1280, 720) { Touchable = true }, new Hides(speech, Listen), TitlePicture() };
        ui = new()
        {
            m_dialogText = words, m_dialogTextFinal = lastWords, m_nextDialogButton = nextLine, m_brotevoImage = title, m_kiroAnimation = Leap(hero, kiro, speech),
            m_weekText = new Label("", Plate.Style), m_levelText = new Label("", Plate.Style), m_glassClick = glass,
        };
        laboratory = week.Laboratory();
        laboratory.Enabled = false;
        laboratory.Week = week.Number;
        laboratory.m_ui = ui;
        laboratory.m_week = new IntVariable(week.Number);
        laboratory.m_initialConversation = WeekFile.Talk(file.Before);
        laboratory.m_finishConversation = WeekFile.Talk(Harvest.IsWhole && file.FoundAll is Term all ? [.. file.After, all] : file.After);
        laboratory.voice = voice;
        (laboratory.m_laboratoryMusicInitial, laboratory.m_laboratoryMusicReturn) = (before, after);
        laboratory.m_jumpTextAudio = next;
        laboratory.m_transitionSound = leap;
        laboratory.m_showingText = line;
        laboratory.m_textTypingSound = TextWriter.Ticks;
        if (laboratory is PictureLaboratory pictures) pictures.Hang(name => Shown(found, name, file));

        void Listen()
        {
            if (!file.BeginsSadly || !BaseLaboratorySelection.IsBeforeLevel) return;
            doctor.View.Do(sorry);
            kiro.View.Do(sorry);
        }
    }

    public static void Build(Scene scene) => Build(scene, Week.Chosen, Week.Chosen.Read());

    public static void Build(Scene scene, Week week, WeekFile file) => scene.Add(new LaboratoryScene(week, file).All());

    SceneObject[] All() =>
    [
        new Prop(Scenery.TimeGate),
        new("Glass", at: (0, 40)) { glass, Particles.Sparkle(new Vector2(300), 6, Pictures.Sparks) },
        doctor,
        kiro,
        found,
        new("Way in", at: (0, 40)) { new GlassHint { glass = laboratory } },                  // also before what the doctor shows
        ui.m_kiroAnimation,
        new("Laboratory")
        {
            new LaboratoryController { ForceTheme = laboratory.Week != (int)AppController.SELECTED_WEEK, SelectedTheme = laboratory.Week },
            laboratory, ui, voice,
        },
        new Canvas
        {
            speech,
            new Plate(Icon.Calendar, ui.m_weekText, Place.TopRight(104, 52), width: 130),
            new Plate(Icon.Star, ui.m_levelText, Place.TopRight(250, 52), width: 130),
            title,
            TopRow.Home(WayOut.ToShelf),
        },
    ];

    SceneObject Speech()
    {
        var way = new SceneObject("Next", at: (335, 0), active: false) { nextLine, new Beckon() };
        way.Add(WayOn.HandFor(way));
        return new("Speech", at: Place.Bottom(100, 56))
        {
            new Image(paper),
            new SceneObject("Words", at: (-16, 0)) { words },
            new SceneObject("Last words", at: (-16, 0)) { lastWords },
            new SceneObject("Read aloud", at: (-342, 0)) { voice.Button(32) },
            way,
        };
    }

    /// <summary>What the doctor shows appears in the light of the gate, during one line.</summary>
    static SceneObject Shown(SceneObject place, string name, WeekFile file)
    {
        string drawing = file.Pictures.GetValueOrDefault(name)
            ?? throw new FormatException($"The doctor shows \"{name}\" in this week, but its week.json has no such picture");
        var shown = new SceneObject(name, active: false) { new Image(Ui.Centred(Named.Picture(drawing), 230)), new PopIn() };
        place.Add(shown);
        return shown;
    }

    static SceneObject TitlePicture() => new("Picture")
    {
        new SceneObject("Name", at: (0, 205)) { new Label(Texts.Get("title"), Ui.Title(84) with { Width = 1000, Lines = 1 }), new PopIn() },
        new SceneObject("Hand") { new PointingHand(new Vector2(0, 20)) },
    };

    /// <summary>As long as it is shown, something else isn't.</summary>
    /// <param name="then">Happens when it has gone.</param>
    sealed class Hides(SceneObject other, Action then) : Component
    {
        protected override void OnEnabled() => other.Active = false;

        protected override void OnDisabled()
        {
            other.Active = true;
            then();
        }
    }

    /// <summary>Kiro takes a run and leaps into the light, which grows until it is all one sees.</summary>
    static SceneObject Leap(Figure hero, SceneObject waiting, SceneObject speech)
    {
        var end = new GenericEventTrigger();
        var body = new FigureView(hero, Gesture.Run) { FacesLeft = true, Also = [Gesture.Jump] };
        var light = new SceneObject("Light") { new Curtain(Milk) };
        Vector2 from = waiting.Position, foot = new(170, Floor + 20), middle = new(0, -20);
        return new SceneObject("Leap", active: false)
        {
            end,
            new SceneObject("Runner", at: from, scale: 1.6f)
            {
                body,
                new Animator("leap")
                {
                    {
                        "leap",
                        new Motion(1.7f, Pose)
                            .At(0.01f, () => waiting.Active = speech.Active = false)
                            .At(0.7f, () => body.Do(Gesture.Jump))
                            .AtEnd(end.DoAction)
                    },
                },
            },
            light,
        };

        void Pose(SceneObject it, float t)
        {
            float run = Math.Clamp(t / 0.4f, 0, 1), fly = Math.Clamp((t - 0.4f) / 0.45f, 0, 1);
            it.Position = Vector2.Lerp(Vector2.Lerp(from, foot, run), middle, Ease.OutQuad(fly)) + new Vector2(0, 90 * MathF.Sin(fly * MathF.PI));
            it.Scale = new Vector2(1.6f - 1.3f * fly);
            it.Alpha = 1 - Math.Clamp((t - 0.8f) / 0.1f, 0, 1);
            light.Alpha = Math.Clamp((t - 0.8f) / 0.2f, 0, 1);
        }
    }
}
