using Managers;
using Npc;
using PlayerScripts;

namespace Managers
{
    /// <summary>Lays the buttons and hearts over a lesson.</summary>
    public sealed class UiHandler : Component
    {
        public const string Scene = "UI";

        /// <summary>They are laid once, and then it has done its work.</summary>
        protected override void OnCreated()
        {
            if (World.Current.Scenes.Loaded.Any(it => it.Name == Scene)) return;
            Scenes.Add(Scene);
            Object.Destroy();
        }
    }

    /// <summary>The parts of the interface that talks and told scenes show and hide.</summary>
    public sealed class CanvasAssistent : Component
    {
        static readonly PerRun<CanvasAssistent?> first = new();

        public static CanvasAssistent? instance => first.Value.Alive() ? first.Value : null;

        /// <summary>The buttons that steer Kiro.</summary>
        public required SceneObject inputPanel { get; init; }

        public required SceneObject healthPanel { get; init; }

        public required SceneObject defendButton { get; init; }

        /// <summary>The face beside what is said.</summary>
        public required Image npcPortraitImage { get; init; }

        public required SceneObject npcDialogueTitleImage { get; init; }

        public required Label npcDialogueTitleText { get; init; }

        /// <summary>The paper on which it stands.</summary>
        public required SceneObject questionDescriptionPanel { get; init; }

        protected override void OnCreated()
        {
            if (instance is null) first.Value = this;
        }

        protected override void OnFirstFrame()
        {
            if (AttributesManager.instance?.currentClass.HasShield == true) defendButton.Active = true;
        }
    }
}

namespace Kelmo.Games.LessonPlatformer
{
    /// <summary>
    /// Left and right for one thumb; jump, throw and, where it is needed, the shield for the other. All are lower than the ground is high,
    /// so nothing on the way lies behind them.
    /// </summary>
    sealed class UiScene
    {
        /// <summary>Painted ahead, the buttons are there before anybody runs.</summary>
        readonly PlayerCollider kiro = Scenes.Find<PlayerCollider>() ?? new PlayerCollider();
        readonly SteerCross cross = new(Steers.Aside);
        readonly Farewell farewell = new();
        readonly TalkPanel talk;
        readonly HeartRow hearts;
        readonly SceneObject crossing, jump, attack, defend, input;

        UiScene()
        {
            crossing = new SceneObject("Cross", at: Place.BottomLeft(SteerCross.Corner.Offset.X, 84)) { cross };
            jump = Press("Jump", Place.BottomRight(94, 82), Icon.Jump, Olive, 68, Key.Space, Key.Up);
            attack = new("Attack", Place.BottomRight(244, 76))
            {
                new SignButton(Looks.DrawThrown, Pomegranate, () => { }, radius: 62) { Key = Key.X, OtherKey = Key.F, Sound = null },
            };
            defend = Press("Defend", Place.BottomRight(378, 72), Icon.Shield, Denim, 58, Key.Down, Key.C);
            defend.Active = false;
            hearts = TopRow.Hearts(kiro.myAttributes.maxHealth);
            talk = new TalkPanel(() => NpcDialogue.instance!.Skip(), farewell);
            input = Controls();
        }

        public static void Build(Scene scene) => scene.Add(new UiScene().Everything());

        Canvas Everything() => new()
        {
            input, hearts, farewell, talk,
            new SceneObject("Talks") { new NpcDialogue(talk) },
            new Laboratory(AttributesManager.instance?.currentClass ?? Lesson.Read(Lesson.Chosen), farewell),
            TopRow.Pause(MainMenuHandler.SceneOf(Lesson.Chosen)),
            Known(),
            new LostHearts(kiro, hearts),
        };

        /// <summary>All that steers Kiro, and the hand that shows it.</summary>
        SceneObject Controls()
        {
            SceneObject[] buttons = [crossing, jump, attack, defend];
            PressHere help = Hints.Of(kiro, cross, jump, attack, defend);
            var steering = new MouseSteering(kiro, cross);
            jump.Add(steering);
            int furthest = 0;
            return new SceneObject("Input", active: false)
            {
                buttons, new SceneObject("Help") { help }, new PaleForKeys(buttons, help),
                new Stuck(() => furthest = Math.Max(furthest, (int)kiro.Object.X), runs: () => kiro is { gameStarted: true, isDead: false }) { After = 20 },
                new Steering(() => steering.Way, () => steering.Jumps, IsHeld(attack), IsHeld(defend)),
            };
        }

        CanvasAssistent Known() => new()
        {
            inputPanel = input, healthPanel = hearts, defendButton = defend,
            npcPortraitImage = talk.Portrait, npcDialogueTitleImage = talk.Title, npcDialogueTitleText = talk.TitleText, questionDescriptionPanel = talk.Paper,
        };

        static SceneObject Press(string name, Place at, Icon icon, SKColor colour, float radius, Key key, Key other) =>
            new(name, at) { new RoundButton(icon, colour, () => { }, radius) { Key = key, OtherKey = other, Sound = null } };

        static Func<bool> IsHeld(SceneObject button)
        {
            Button it = button.Find<Button>()!;
            return () => it.IsHeld;
        }
    }

    /// <summary>Hands on what the buttons say. Hidden with them, it lets go.</summary>
    sealed class Steering(Func<float> way, Func<bool> jumps, Func<bool> throws, Func<bool> defends) : Component
    {
        protected override void OnFrame()
        {
            Controls to = Controls.Now;
            (to.Horizontal, to.Vertical, to.Attack, to.Defend) = (way(), jumps() ? 1 : 0, throws(), defends());
        }

        protected override void OnDisabled() => Controls.Now.LetGo();
    }

    /// <summary>Each lost heart flies from Kiro to its cross, and what took it shakes. Who runs into somebody sees all of them go.</summary>
    sealed class LostHearts(PlayerCollider kiro, HeartRow hearts) : Component
    {
        const float Seconds = 0.5f, NextOne = 0.15f, Chest = 1.2f;

        int shown = -1;

        protected override void OnCreated() => kiro.OnHurt += Shake;

        protected override void OnDestroyed() => kiro.OnHurt -= Shake;

        protected override void OnFrame()
        {
            if (shown == kiro.currentHealth) return;
            for (int heart = kiro.currentHealth; heart < shown; heart++) Fly(heart, Seconds + (shown - 1 - heart) * NextOne);
            shown = kiro.currentHealth;
            hearts.Show(shown);
        }

        static void Shake(SceneObject by) => (by.Children.FirstOrDefault(it => it.Name == "Look") ?? by).ShakePosition(0.15f, 0.4f);

        /// <summary>It flies within the row, which goes along with the view.</summary>
        void Fly(int number, float seconds)
        {
            var heart = new Prop(Ui.Heart, order: 20, name: "Lost heart");
            hearts.Add(heart);
            heart.WorldPosition = kiro.Object.WorldPosition + new Vector2(0, Chest);
            heart.SlideTo(hearts.PlaceOf(number), seconds).Then(heart.Destroy);
        }
    }
}
