/*
 * Builds the tree of buttons, speech and bars that lies over a level, and ties it to one
 * HudManager. Build lets Controls, Speech and Level each make a panel with its objects; each hands
 * its panel back through a callback, since its return value is the SceneObject for the canvas. The
 * manager is made after the three, so the game buttons look up HudManager.Instance only when
 * pressed. The panels receive lists of objects per mode, and what starts inactive waits there
 * until it is wanted.
 */
namespace Brotevo;

/// <summary>
/// What lies over a level: buttons below, who speaks above. The speech stays while one chooses an answer, so that nobody has to
/// remember the question.
/// </summary>
static class HudScene
{
    /// <summary>So far the panels move between running and talking; what is told here is where they are then.</summary>
    const float Lowered = -111, Raised = 114;

    /// <summary>
    /// Drawn once, when the class is first used, and shared by each HUD that Build makes. The boxes
    /// of answers and of the level are drawn anew in each Build instead.
    /// </summary>
    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, 1100, 190, 36, Milk, 9, gleam: false)),
        ribbon = Pen.Draw(pen => Wood.Box(pen, 330, 56, 28, Lake, 6)), banner = Pen.Draw(pen => Wood.Box(pen, 760, 150, 50, Plum, 10)),
        discovery = Ui.Seal(Icon.Star, Sun, 64);

    static readonly AudioClip slide = Sounds.Effect("panel-in"), line = Sounds.Effect("pop"), rises = Sounds.Effect("level-up");

    public static void Build(Scene scene, bool hasStars)
    {
        PanelControllerBehaviour controls = null!;
        PanelIntroductionBehaviour speech = null!;
        PanelLevelBehaviour level = null!;
        // Made before the panels because Speech puts it in its box and lists it in its modes. Its
        // button follows only after the manager exists, for the handler belongs to that very
        // manager.
        var action = new SceneObject("Next", at: (490, 0));
        SceneObject controlPanel = Controls(made => controls = made), speechPanel = Speech(action, made => speech = made), levelPanel = Level(hasStars, made => level = made);
        // By now the three callbacks have run inside Controls, Speech and Level, so none of the
        // panels is null any more. Building the manager before those calls would hand it three
        // nulls.
        var hud = new HudManager { m_controllerBehaviour = controls, m_introductionBehaviour = speech, m_levelBehaviour = level, m_hudDown = slide, m_textShowing = line, actionButton = action };
        action.Add(new RoundButton(Icon.Next, Olive, hud.OnActionButtonPressed, radius: 46) { Key = Key.Right, OtherKey = Key.Enter, Sound = null });
        action.Add(new Beckon());
        scene.Add(new Canvas
        {
            levelPanel, controlPanel, speechPanel,
            new SceneObject("Pause", at: Place.TopLeft(54, 52)) { new RoundButton(Icon.Pause, Apricot, Pause, radius: 40) { Key = Key.Escape } },
            new SceneObject("Hud") { hud },
        });
    }

    static void Pause() => PauseModalController.Show(Scenes.Active.Name, "GameSelection");

    static SceneObject Controls(Action<PanelControllerBehaviour> made)
    {
        SceneObject attack = new("Attack", at: Place.BottomRight(270, 96), active: false) { new OnPressButton(Icon.Throw, Coral, () => HudManager.Instance.OnAttackButtonPressed(), 54) };
        SceneObject defend = new("Defend", at: Place.BottomRight(400, 80), active: false) { new OnPressButton(Icon.Shield, Denim, () => HudManager.Instance.OnDefendButtonPressed(), 48) };
        Place rightAt = Place.BottomLeft(246, 96), jumpAt = Place.BottomRight(104, 100);
        // A press on the jump button goes to this component, and the component passes it on to the
        // manager. It also has to hang on the Jump object below, beside its button.
        var jump = new EarlyPress(() => HudManager.Instance.OnJumpButtonPressed());
        var running = new SceneObject("Running")
        {
            Steer("Left", Place.BottomLeft(96, 96), Icon.Left, Key.Left, () => HudManager.Instance.OnLeftButtonPressed()),
            Steer("Right", rightAt, Icon.Right, Key.Right, () => HudManager.Instance.OnRightButtonPressed()),
            new SceneObject("Jump", jumpAt) { jump, new OnPressButton(Icon.Jump, Olive, jump.Press, 72) { Key = Key.Space, OtherKey = Key.Up, Sound = null } },
            attack, defend,
            new SceneObject("Help") { new HelpingHand { Hero = Scenes.Find<Controller2D>, RunHere = SteerButtons.Hand(rightAt), JumpHere = SteerButtons.Hand(jumpAt) } },
        };
        // Answers are 540 wide and stand at -290 and 290, so that they reach from -560 to -20 and
        // from 20 to 560, with a gap of 40 between them.
        QuizOptionPanelBehaviour one = Option(Apricot), two = Option(Sky);
        SceneObject first = Answer(one, -290), second = Answer(two, 290);
        var virtue = new Label("", Ui.Title(30));
        // Told for the lowered panel: 146 - 114 = 32 above the lower edge, which becomes 146 once
        // the panel is raised. The answers work alike, from 60 - 114 = -54, out of sight, up to
        // 60.
        var theme = new SceneObject("Virtue", at: Place.Bottom(146 - Raised, -470), active: false) { virtue };
        var voice = new SpokenText();
        var panel = new PanelControllerBehaviour
        {
            voice = voice,
            m_optionOne = one, m_optionTwo = two, m_btnAttack = attack, m_btnDefend = defend, m_themeText = virtue, m_runningMode = [running], m_quizMode = [first, second, theme],
        };
        made(panel);
        return new SceneObject("Controls") { panel, voice, running, first, second, theme };
    }

    static SceneObject Steer(string name, Place at, Icon icon, Key key, Action move)
    {
        // The button's own action is empty on purpose: the move belongs to ButtonInputs, which
        // gets the button to watch. An action here as well would be a second way to steer.
        var button = new RoundButton(icon, Denim, () => { }, radius: 66) { Key = key, Sound = null };
        return new SceneObject(name, at) { button, new ButtonInputs(button, move) };
    }

    static QuizOptionPanelBehaviour Option(SKColor colour)
    {
        const float Width = 540, Height = 100;
        // Declared before it is built because the button's action names it. The action reads the
        // variable only when tapped, and by then it is set.
        QuizOptionPanelBehaviour option = null!;
        // Of the block's 540, 210 are kept free for the picture on the left and the sound button
        // on the right, which leaves 330 for the words.
        var words = new Label("", Ui.Reading(Width - 210, 32) with { Weight = Weight.SemiBold, Height = Height - 20 });
        return option = new QuizOptionPanelBehaviour
        {
            m_text = words, m_picture = new Image(),
            m_answerButton = new SceneObject("Button") { new AnswerButton(words, colour, Width, Height, () => option.OnClick()) },
            m_correctImage = Sign(Meadow, Ui.Right), m_wrongImage = Sign(Rose, Ui.Wrong),
        };

        // A box as large as the answer itself, with its seal at the upper left corner: x is -270 +
        // 6 = -264. It stays hidden until the answer is judged.
        static SceneObject Sign(SKColor colour, Picture seal) => new("Sign", active: false)
        {
            new Image(Pen.Draw(pen => Wood.Box(pen, Width, Height, 40, colour, 8))), new Prop(seal, at: (-Width / 2 + 6, 36), scale: 1.1f),
        };
    }

    static SceneObject Answer(QuizOptionPanelBehaviour option, float x)
    {
        // Gets its text only on a tap, from the label as it is then, so the same button serves
        // whichever answer the option shows.
        var voice = new SpokenText();
        return new SceneObject("Answer", at: Place.Bottom(60 - Raised, x), active: false)
        {
            option, option.m_answerButton, option.m_correctImage, option.m_wrongImage,
            new SceneObject("Picture", at: (-204, 4)) { option.m_picture },
            new SceneObject("Words", at: (10, 0)) { option.m_text },
            new SceneObject("Read aloud", at: (218, 0)) { new RoundButton(Icon.Sound, Plum, () => voice.Text = option.m_text.Text, radius: 32) { Sound = null }, voice },
        };
    }

    static SceneObject Speech(SceneObject action, Action<PanelIntroductionBehaviour> made)
    {
        Label name = new("", new TextStyle(28, Milk, Weight.Bold) { Width = 290, Lines = 1 }), words = new("", Ui.Reading(700, 32) with { Align = SkiaSharp.SKTextAlign.Left, Height = 140 }),
            theme = new("", Ui.Title(60) with { Width = 700, Lines = 1 });
        var face = new Image();
        var voice = new SpokenText();
        SceneObject background = new("Paper", active: false) { new Image(paper) { Touchable = true } },
            who = new("Name", at: (-300, 96), active: false) { new Image(ribbon), new SceneObject("Word") { name } },
            portrait = new("Face", at: (-462, 0), active: false) { face },
            found = new("Discovery", at: (-462, 0), active: false) { new Image(discovery) },
            text = new("Words", at: (-12, -6), active: false) { words },
            again = new("Read aloud", at: (398, 0), active: false) { voice.Button(32) },
            virtue = new("Virtue", at: (0, -40), active: false) { new Image(banner) { Touchable = true }, new SceneObject("Word") { theme } };
        action.Active = false;
        // The modes differ mainly in the action button: m_quizMode leaves it out, so there one has
        // to choose an answer. Theme and message show the banner alone, with and without the
        // button. The discovery is in no list; it shares the portrait's place and is handed over
        // by itself.
        var panel = new PanelIntroductionBehaviour
        {
            m_introductionText = name, m_conversationText = words, m_quizTheme = theme, m_npcDialogImage = face, m_introBG = background, m_introDiscoveryImage = found, voice = voice,
            m_introductionMode = [background, who, portrait, text, again, action], m_conversationMode = [background, who, portrait, text, again, action],
            m_quizQuestionMode = [background, who, portrait, text, again, action], m_quizMode = [background, who, portrait, text, again],
            m_quizThemeMode = [virtue, action], m_messageMode = [virtue],
        };
        made(panel);
        return new SceneObject("Speech")
        {
            panel,
            new SceneObject("Box", at: Place.Top(134 + Lowered, 46)) { voice, background, portrait, found, who, text, again, virtue, action },
        };
    }

    static SceneObject Level(bool hasStars, Action<PanelLevelBehaviour> made)
    {
        Label level = new("", new TextStyle(24, Cocoa, Weight.Bold)), experience = new("", new TextStyle(22, Milk, Weight.Bold) { Edge = 3, EdgeColour = Cocoa });
        // With stars the bar moves from 40 to -20 to make room for the star at 112 and the second
        // bar at 182. The panel gets the star bar in both cases, but without stars it is never
        // added to the scene.
        ProgressBar knowledge = new(at: (hasStars ? -20 : 40, 0), width: 190, height: 34, colour: Meadow), stars = new(at: (182, 0), width: 130, height: 34);
        var all = new SceneObject("Level", at: Place.Bottom(45, 22))
        {
            new Image(Pen.Draw(pen => Wood.Box(pen, 540, 58, 29, Milk, 6, gleam: false))),
            new SceneObject("Number", at: (-192, 0)) { level },
            knowledge, new SceneObject("Experience", at: knowledge.Position) { experience },
        };
        if (hasStars)
        {
            all.Add(stars);
            all.Add(new Prop(Ui.Star, at: (112, 2), scale: 0.6f));
        }
        var panel = new PanelLevelBehaviour { m_levelUp = rises, m_levelText = level, m_xpText = experience, m_xpFillImage = knowledge, m_starFillImage = stars, m_runningMode = [all], m_quizMode = [all] };
        made(panel);
        // The panel hangs beside what it shows and hides, not inside it, so that hiding the bars
        // leaves the panel's own object active. Controls and Speech are built the same way.
        return new SceneObject("Progress") { panel, all };
    }
}

/// <summary>A wide block on which an answer stands.</summary>
sealed class AnswerButton(Label words, SKColor colour, float width, float height, Action onClick) : ToyButton(onClick, (pen, down) =>
    pen.At(0, down ? 6 : 0, 1, () => Wood.Box(pen, width, height, 40, colour, down ? 2 : 8))), IReadable
{
    /// <summary>
    /// Asks the label each time, because the button is built while the label is still empty and the
    /// answer is filled in later.
    /// </summary>
    public string Text => words.Text;
}
