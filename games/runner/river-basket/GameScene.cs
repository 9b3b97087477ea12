/*
 * Puts together the river and the controls over it. Build makes the basket first, since it goes
 * both onto the raft and into Hud, whose buttons call its moves. The raft carries the camera
 * movement, and with it the water, the spawn points, the banks' colliders and the basket; the
 * spawner gets a separate object, outside the raft, for what floats. Templates hold the recipes
 * for obstacles, lotus, splash and petals, so that new ones can be made during play.
 */
using Engine.Physics;

namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>
/// The river is counted in small units: ten of them are the height of the screen. What stands on the raft goes along
/// with the camera; what floats stays behind.
/// </summary>
static class GameScene
{
    /// <summary>
    /// At 72 pixels to a unit, 720 pixels fill the height of ten. Pictures are scaled by this,
    /// while colliders and places in the river are given in units.
    /// </summary>
    const float Pixel = 1 / 72f, Bank = Pictures.HalfRiver * Pixel;

    /// <summary>
    /// Button and helping hand share these places, so the hand stays on its button if one is moved.
    /// </summary>
    static readonly Place leftAt = Place.BottomLeft(100, 100), rightAt = Place.BottomRight(100, 100);

    static readonly Template splash = new(() => new SceneObject("Splash", scale: Pixel, order: 5) { Particles.Burst(16, 380, Pictures.Drop) }),
        petals = new(() => new SceneObject("Petals", scale: Pixel, order: 5) { Particles.Burst(14, 300, Pictures.Petal, Pictures.SmallHeart) });

    public static void Build(Scene scene)
    {
        // The screen reaches from -5 to 5. Things start at 7, so that even a sandbank 2 high is
        // still out of sight, and the "Passed" collider waits below from -9 to -7.
        Camera.HalfHeight = 5;
        var basket = new NM2_MoisesManager { babySound = Sounds.Effect("baby") };
        var river = new SceneObject("Things in the river");
        // Six points lie over the water and the last two on the banks, left before right, like the
        // two sandbanks at the end of the obstacles. They ride on the raft and so stay ahead of
        // the camera.
        SceneObject[] spawners = [.. new[] { -4.2f, -2.4f, -0.6f, 1.2f, 3, 4.4f, -Bank, Bank }.Select(x => new SceneObject("Spawn point", at: (x, 7)))];

        scene.Add(
            new SceneObject("Ground", order: -10)
            {
                Layer(Pictures.Ripples, follows: 0.35f),
                Layer(Pictures.Banks, follows: 0),
            },
            river,
            new SceneObject("Raft")
            {
                new NM2_CameraMovement(),
                new Prop(Pictures.Water, scale: Pixel) { Order = -20 },
                spawners,
                new SceneObject("Spawner")
                {
                    new NM2_SpawnObstacles
                    {
                        // As a child of the raft, a floating thing would travel along and never
                        // come nearer.
                        river = river,
                        spawners = [.. spawners],
                        life = new Template(Lotus),
                        obstacles =
                        [
                            Floating(Pictures.Crocodile, 0.85f), Floating(Pictures.Hippo, 0.75f), Floating(Pictures.Duck, 0.5f),
                            Floating(Pictures.Frog, 0.5f), Floating(Pictures.Log, 0.7f),
                            Sandbank(Pictures.LeftSandbank, isLeft: true), Sandbank(Pictures.RightSandbank, isLeft: false),
                        ],
                    },
                },
                BankAt(-Bank - 0.9f, isLeft: true),
                BankAt(Bank + 0.9f, isLeft: false),
                new SceneObject("Passed", at: (0, -8)) { new BoxCollider(new Vector2(20, 2)), new NM2_DestroyObjects() },
                Basket(basket),
            },
            Hud(basket));
    }

    /// <summary>
    /// "Respawn" blinks: pale for the first half of each 0.35 seconds, full for the second. "Calm"
    /// keeps setting the alpha to 1, so the basket doesn't stay pale if the blinking stops halfway.
    /// </summary>
    static SceneObject Basket(NM2_MoisesManager basket) => new("Basket", at: (0, -2.6f))
    {
        basket,
        new CircleCollider(0.55f),
        new Prop(Pictures.Basket, scale: Pixel * 1.1f) { new Sway(4, 2.4f) },
        new Animator
        {
            { "Calm", new Motion(1, (it, _) => it.Alpha = 1).Again() },
            { "Respawn", new Motion(0.35f, (it, t) => it.Alpha = t < 0.5f ? 0.45f : 1).Again() },
        },
    };

    /// <summary>Three tiles one above the other, so that there is always one at the edge of the screen.</summary>
    static SceneObject Layer(Picture tile, float follows)
    {
        // The tile's height in river units is both the distance between the tiles and the size
        // NM2_ScenarioMovement gets; if the two differed, gaps or jumps would show.
        const float Height = Pictures.TileHeight * Pixel;
        return new SceneObject("Layer")
        {
            new NM2_ScenarioMovement { textureUnitSizeY = Height, parallaxEffectMultiplier = new Vector2(0, follows) },
            new Prop(tile, at: (0, -Height), scale: Pixel),
            new Prop(tile, scale: Pixel),
            new Prop(tile, at: (0, Height), scale: Pixel),
        };
    }

    /// <summary>
    /// The collider is 1.6 wide and its middle 0.9 outside the bank line, so its inner edge lies
    /// 0.1 behind that line. At 12 high it overlaps the screen by 1 above and below.
    /// </summary>
    static SceneObject BankAt(float x, bool isLeft) => new("Bank", at: (x, 0))
    {
        new BoxCollider(new Vector2(1.6f, 12)),
        new NM2_ScenarioInformation { left = isLeft, rigth = !isLeft },
    };

    /// <summary>
    /// The radius is in units, not pixels: 0.85 for the crocodile is about 61 pixels of its
    /// picture. It is set by hand for each picture, so check it when a picture changes size.
    /// </summary>
    static Template Floating(Picture picture, float radius) => new(() => new SceneObject("Obstacle")
    {
        new NM2_FloatingObjects(),
        new NM2_LooseLife { splash = splash, hit = Sounds.Effect("boing"), water = Sounds.Effect("splash") },
        new CircleCollider(radius),
        new Prop(picture, scale: Pixel),
    });

    /// <summary>
    /// It has no NM2_FloatingObjects, since it belongs to the bank. The box is centred on its spawn
    /// point, so at a bank half of its 3.6 reaches 1.8 into the river.
    /// </summary>
    static Template Sandbank(Picture picture, bool isLeft) => new(() => new SceneObject("Sandbank")
    {
        new NM2_ScenarioInformation { left = isLeft, rigth = !isLeft },
        new NM2_LooseLife { splash = splash, hit = Sounds.Effect("drop"), water = Sounds.Effect("splash") },
        new BoxCollider(new Vector2(3.6f, 2)),
        new Prop(picture, scale: Pixel),
    });

    static SceneObject Lotus() => new("Lotus")
    {
        new NM2_FloatingObjects(),
        new NM2_GetLife { petals = petals, getlife = Sounds.Effect("heart-won") },
        new CircleCollider(0.7f),
        new Prop(Pictures.Lotus, scale: Pixel) { new Sway(5, 1.4f) },
    };

    /// <summary>
    /// The order matters: the tutorial must exist before its pages can name its methods, and the
    /// controller before the pause button can name PauseGame. Round and tutorial start inactive, so
    /// that the story has the screen to itself.
    /// </summary>
    static Canvas Hud(NM2_MoisesManager basket)
    {
        var timer = new Label("", Plate.Style);
        var hearts = new HeartRow(3, at: Place.TopLeft(150, 54));
        var play = new SceneObject("Play", active: false);
        var tutorial = new NM2_Tutorial();
        var pages = new SceneObject("Tutorial", active: false) { tutorial };
        var intro = new Papyrus(StoryPictures.Before(), (text, voice, roll, next) => new NM2_PapirusIntro
        {
            text = text, voice = voice, papirusAnim = roll, button = next,
            introTextsPortuguese = Story.Of("story", t => t.Pt), introTextsEnglish = Story.Of("story", t => t.En), introTextsSpanish = Story.Of("story", t => t.Es),
        });
        // The manager is looked up when a button of the panel is pressed, not while the panel is
        // built, so it needn't exist yet here.
        var ui = new NM2_UIController
        {
            timer = timer, lifeDisplay = hearts, intro = intro, tutorial = pages, gameplay = play,
            defeat = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => NM2_GameManager.instance.RestartGame(), leave: () => NM2_GameManager.instance.GoToMenu()),
            endgame = Sounds.Effect("harp-up"),
        };
        // The first page gets null where the others get LastPanel, as no page comes before it. Its
        // two round buttons only show what to press: they do nothing and can't be touched.
        tutorial.m_panels =
        [
            new TutorialPage(Texts.Get("steer"), tutorial.NextTutorial, null,
                new Prop(Pictures.Basket, scale: 1.5f) { new Sway(4) },
                new SceneObject("Left", at: (-200, 0)) { new RoundButton(Icon.Left, Denim, () => { }, radius: 60) { Touchable = false } },
                new SceneObject("Right", at: (200, 0)) { new RoundButton(Icon.Right, Denim, () => { }, radius: 60) { Touchable = false } },
                new SceneObject("Hand") { new PointingHand(new(-200, -10), new(200, -10)) }),
            new TutorialPage(Texts.Get("avoid"), tutorial.NextTutorial, tutorial.LastPanel,
                new Prop(Pictures.Crocodile, at: (-180, -10), scale: 1.2f), new Prop(Ui.LostHeart, scale: 1.6f), new Prop(Pictures.Log, at: (190, 0), scale: 1.2f)),
            new TutorialPage(Texts.Get("lotus"), tutorial.NextTutorial, tutorial.LastPanel,
                new Prop(Pictures.Lotus, at: (-110, -10), scale: 1.6f), new Prop(Ui.Heart, at: (120, 0), scale: 1.6f) { new Sway(6) }),
        ];
        intro.Add(Papyrus.Leave());
        // The pages can be added only now that m_panels is filled.
        pages.Add(tutorial.m_panels);
        play.Add(hearts);
        play.Add(new Plate(Icon.Clock, timer, at: Place.TopRight(104, 52)));
        play.Add(Steer("Left", leftAt, Icon.Left, Key.Left, basket.MoveToTheLeft));
        play.Add(Steer("Right", rightAt, Icon.Right, Key.Right, basket.MoveToTheRigth));
        play.Add(new SceneObject("Help") { new SteeringHand { PressLeft = SteerButtons.Hand(leftAt), PressRight = SteerButtons.Hand(rightAt) } });
        play.Add(new SceneObject("Pause", at: Place.TopLeft(60, 56)) { new RoundButton(Icon.Pause, Apricot, ui.PauseGame, radius: 42) { Key = Key.Escape } });
        return new Canvas("Hud")
        {
            ui,
            play,
            intro,
            pages,
            ui.defeat,
            ui.MakePausePanel(),
        };
    }

    static SceneObject Steer(string name, Place at, Icon icon, Key key, Action move)
    {
        // A tap on the button itself does nothing and makes no sound; HoldDownButton gets the move
        // instead, so that steering goes by holding.
        var button = new RoundButton(icon, Denim, () => { }, radius: 72) { Key = key, Sound = null };
        return new SceneObject(name, at) { button, new Kelmo.Generics.HoldDownButton(button, move) };
    }
}
