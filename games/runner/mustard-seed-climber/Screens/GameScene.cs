/*
 * Builds everything seen during the climb and hands the moving pieces to one GM1_GameController,
 * which shifts them down past Nuva. Build makes a new GameScene each time, so no piece is carried
 * over from an earlier climb. The pieces are made first, then the controller that needs them, and
 * All puts them into the scene from back to front. Light, farm, glow and wind are not moved by the
 * controller: they read its Height or speed in each frame and set themselves accordingly. WakeThem
 * brings in snakes and shields as the clock of the HUD goes on.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>Nuva and Grumo on the tree. Sky, trunk, branches, snakes and shields come down past them.</summary>
sealed class GameScene
{
    static readonly AudioClip music = Sounds.Music("run", new Dress(Shift: 5, Pace: 1.16, Lead: "kalimba"));

    /// <summary>
    /// The camera sees 5 units up and down, so Nuva and Grumo stand in view, while the top of the
    /// tree waits at 12.9 until the win lets it sink to 0.
    /// </summary>
    const float NuvaY = -0.9f, GrumoY = -4.7f, CupY = 12.9f, SignY = 3.05f, FarmSize = 1.9f * Tree.Pixel;

    /// <summary>The way that the farm goes until it is as small as a seed.</summary>
    static readonly Vector2 farmAtFirst = new(0, -5.2f), farmAtLast = new(-6.6f, -1.2f);

    /// <summary>Seconds after the first move until the snake of each branch wakes up: first one comes, then two at a time, then all.</summary>
    static readonly float[] snakesWake = [18, 10, 0, 14, 22];

    /// <summary>
    /// On the same clock as the snakes, but one time for all shields.
    /// </summary>
    const float ShieldsWake = 30;

    static readonly Template stars = Bursts.Stars(Tree.Pixel);

    readonly SceneObject nuva = Nuva(), grumo = Grumo(), cup = LastPicture.Cup(CupY);
    /// <summary>
    /// Count times height has to equal the lift in the controller's Move calls: 3 * 10.5 = 31.5 for
    /// the sky, 3 * 10.7 = 32.1 for the branches, and 4 * 10 = 40 for the trunks. Otherwise gaps or
    /// overlaps appear when a piece comes in again above.
    /// </summary>
    readonly SceneObject[] skies = Row(3, 10.5f, SkyPiece), branches = Row(3, 10.7f, Branches);
    /// <summary>
    /// Snakes first, so that the place in the array is also the branch; the warnings in All count
    /// on that. The shields follow, on branches 0, 2 and 4.
    /// </summary>
    readonly SceneObject[] falling = [.. Enumerable.Range(0, Tree.Branches).Select(Snake), .. new[] { 0, 2, 4 }.Select(Shield)];
    readonly SceneObject[] trunks;
    readonly GM1_GameController game;

    GameScene()
    {
        // Here and not at the field, because Trunk uses this object. The controller needs the
        // trunks and the trunks read the controller, so the trunks only keep a function, which
        // must not be called before the next line has set game.
        trunks = Row(4, 10, Trunk);
        game = new() { m_player = nuva, m_grumo = grumo, m_treeCup = cup, m_skies = skies, m_trees = trunks, m_branches = branches, m_objToSpawn = falling };
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        new SceneObject("Game") { game, new BackgroundMusic(music), new EachFrame(WakeThem) },
        new SceneObject("Light", scale: Tree.Pixel) { new Fading(() => game.Height * 3, Heights.Day, Heights.Evening, Heights.Dusk, Heights.Starlight) },
        Light(Heights.LowSun, () => 1.4f - 2 * game.Height), Light(Heights.HighMoon, () => 3 * game.Height - 1.6f),
        Glow(), Farm(),
        .. skies, .. trunks, Held(), .. branches, .. falling,
        cup, grumo, nuva,
        Wind(),
        .. Enumerable.Range(0, Tree.Branches).Select(i => Warning(falling[i])),
    ];

    /// <summary>Behind her stands one large light: the sun, and at last the moon.</summary>
    static SceneObject Light(Picture picture, Func<float> strength)
    {
        // Clamping turns the straight lines into a change of lights: the sun is full up to a
        // height of 0.2 and gone at 0.7, the moon begins at 0.53 and is full from 0.87 on.
        var light = new Prop(picture, at: (0, 0.6f), scale: Tree.Pixel, name: "Light behind her");
        light.Add(new EachFrame(() => light.Alpha = Math.Clamp(strength(), 0, 1)));
        return light;
    }

    /// <summary>The branch that she holds is bright.</summary>
    SceneObject Held()
    {
        // Not a child of Nuva, who is drawn in front: it has to lie between trunk and branches,
        // and so follows her x by itself.
        var branch = new Prop(Pictures.Held, at: (nuva.X, 0), scale: Tree.Pixel, name: "Held branch");
        branch.Add(new EachFrame(() => branch.X = nuva.X));
        return branch;
    }

    static SceneObject Nuva()
    {
        // The same view is shown and given to the collider, so the gesture for a bite is seen on
        // this figure. The controller looks for the child named "Sfx" at each change of branch.
        var view = new FigureView(Cast.Nuva, GM1_NuvaCollider.Climbs) { Also = [Gesture.Oops, GM1_NuvaCollider.Flies] };
        return new SceneObject("Nuva", at: (0, NuvaY))
        {
            new BoxCollider(new Vector2(1.1f, 1.2f), new Vector2(0, 1.1f)), new GM1_NuvaCollider { Nuva = view, Stars = stars }, new Tracks(),
            new SceneObject("Sfx") { new AudioSource { Clip = Sounds.Effect("whoosh"), Loop = false, Volume = 0.5f } },
            new SceneObject("Look", scale: Tree.Pixel * 1.5f) { new Hop(), view },
        };
    }

    /// <summary>
    /// The drum roll stays off until EndGame switches it on and plays it.
    /// </summary>
    static SceneObject Grumo() => new("Grumo", at: (0, GrumoY))
    {
        new GM1_GrumoBehavior(), new AudioSource { Clip = Sounds.Effect("drum-roll"), Loop = false, Enabled = false },
        new SceneObject("Look", scale: Tree.Pixel * 1.4f) { new Hop(), Pictures.Climber.Moving() },
    };

    void WakeThem()
    {
        // Nothing wakes before the clock runs, nor while there is no HUD. The win removes the HUD,
        // so pieces that Move then puts to sleep are not woken again.
        if (GM1_HudController.Found is not { m_time: > 0 and var played }) return;
        foreach (SceneObject it in game.m_objToSpawn.Where(it => !it.Active))
        {
            GM1_ObstaclesController what = it.Get<GM1_ObstaclesController>();
            // The middle snake, with its limit of 0, wakes as soon as the clock moves; then come
            // branch 1 at 10 seconds, 3 at 14, 0 at 18 and 4 at 22.
            if (played > (what.m_isSnake ? snakesWake[what.m_index] : ShieldsWake)) it.Active = true;
        }
    }

    /// <summary>
    /// Sleeps until WakeThem. The contact listener knows it by the name "Snake". The times given
    /// are 7 to 10 for the middle branch, 3 to 10 for those beside it, and 3 to 6 for the outer
    /// two.
    /// </summary>
    static SceneObject Snake(int branch) => new("Snake", at: (Tree.X(branch), 8), active: false)
    {
        new GM1_ObstaclesController
        {
            m_isSnake = true, m_index = branch, m_timeMin = branch == Tree.Branches / 2 ? 7 : 3, m_timeMax = branch is 0 or Tree.Branches - 1 ? 6 : 10,
        },
        new BoxCollider(new Vector2(0.5f, 1), new Vector2(-0.4f, -0.3f)),               // a shield passes beside it
        new SceneObject("Look", scale: Tree.Pixel * 1.45f) { new Sway(4), new Prop(Pictures.Snake) },
    };

    /// <summary>
    /// The name "Shield" and the AudioSource are both needed by the contact listener, which plays
    /// the sound on touch.
    /// </summary>
    static SceneObject Shield(int branch) => new("Shield", at: (Tree.X(branch), 8), active: false)
    {
        new GM1_ObstaclesController { m_isShield = true, m_index = branch, m_timeMin = 6, m_timeMax = 16 },
        new BoxCollider(new Vector2(0.5f, 1.2f), new Vector2(0.4f, 0)),
        new AudioSource { Clip = Sounds.Effect("level-up"), Loop = false },
        new SceneObject("Look", scale: Tree.Pixel * 1.25f) { new Sway(5), new Prop(Pictures.Shield) },
    };

    /// <summary>
    /// The outer object is moved in units of the world; the inner one scales the drawing, so its
    /// children count in pixels of the picture.
    /// </summary>
    static SceneObject[] Row(int count, float height, Func<int, SceneObject> piece) =>
        [.. Enumerable.Range(0, count).Select(i => new SceneObject("Piece", at: (0, i * height)) { new SceneObject("Look", scale: Tree.Pixel) { piece(i) } })];

    /// <summary>Slim, so that the large light is seen on both sides of it.</summary>
    SceneObject Trunk(int number)
    {
        var trunk = new SceneObject("Trunk") { new Fading(() => game.Height * 2, Growing.LightTrunks) };
        // Only the width shrinks; the height has to stay as it is for the pieces to join.
        trunk.Scale = new(0.62f, 1);
        return trunk;
    }

    /// <summary>
    /// Sides alternate from branch to branch and from row to row. The x is divided by Tree.Pixel
    /// because the object around it multiplies by that again.
    /// </summary>
    static SceneObject Branches(int number) => new("Branches")
    {
        Enumerable.Range(0, Tree.Branches).Select(i => new Prop((i + number) % 2 == 0 ? Growing.LeftTwig : Growing.RightTwig, at: (Tree.X(i) / Tree.Pixel, 0))),
    };

    /// <summary>Clouds, and birds on their way home to the tree.</summary>
    static SceneObject SkyPiece(int number) => new("Sky piece")
    {
        new Prop(Heights.Cloud, at: (number % 2 == 0 ? -500 : 520, 180), scale: 1.3f),
        new Prop(Heights.Cloud, at: (number % 2 == 0 ? 470 : -450, -160), scale: 0.9f),
        new SceneObject("Bird", at: (number % 2 == 0 ? 530 : -530, 60), scale: 0.8f) { new Sway(6), (number == 1 ? Animals.Dove : Animals.Sparrow).Moving() },
    };

    SceneObject Farm()
    {
        var farm = new Prop(Heights.Farm, farmAtFirst, FarmSize, name: "Farm");
        farm.Add(new EachFrame(() =>
        {
            // Equal parts of the climb shrink the farm by equal factors: 1 at the start, 0.17
            // halfway, 0.03 at the top. The same number draws it towards farmAtLast.
            float left = MathF.Pow(0.03f, game.Height);                       // of its size
            (farm.Position, farm.Scale) = (Vector2.Lerp(farmAtLast, farmAtFirst, left), new Vector2(FarmSize * left));
        }));
        return farm;
    }

    /// <summary>So that the farm is still found when it is tiny.</summary>
    SceneObject Glow()
    {
        var glow = new Prop(Pictures.Glow, farmAtLast, Tree.Pixel) { Alpha = 0 };
        // Squared, so that it comes late: 0.25 halfway, 1 at the top.
        glow.Add(new EachFrame(() => glow.Alpha = MathF.Pow(game.Height, 2)));
        return glow;
    }

    /// <summary>It blows past while a shield pulls Nuva up.</summary>
    SceneObject Wind()
    {
        // The remainders scatter 14 streaks without chance: x from -8 to 8, y over 17 units from
        // -8, as much as their lift. Number 4 is at (-2.8, 6.8).
        var wind = new SceneObject("Wind")
        {
            Enumerable.Range(0, 14).Select(i => new Prop(Pictures.Speed, at: (i * 5.3f % 16 - 8, i * 3.7f % 17 - 8), scale: Tree.Pixel * (1 + i % 3 * 0.3f))
            {
                new Passing(2.4f, lift: 17),
            }),
        };
        wind.Alpha = 0;
        // A shield's speed of 5 is above the usual 1.6; after a bite, at 1, the wind stays away.
        wind.Add(new EachFrame(() => wind.Alpha = Smooth.Towards(wind.Alpha, game.GetSpeed() > game.m_speedBase ? 0.7f : 0, 3 * Time.Delta)));
        return wind;
    }

    /// <summary>Shows at the upper edge where a snake will come from.</summary>
    static SceneObject Warning(SceneObject snake)
    {
        SceneObject sign = new("Warning", active: false) { new PopIn(), new Sway(8, 0.7f), new Prop(Pictures.Warning) };
        var place = new SceneObject("Watch", at: (snake.X, SignY), scale: Tree.Pixel) { sign };
        GM1_ObstaclesController it = snake.Get<GM1_ObstaclesController>();
        // Runs on the place and not on the sign, which is switched off most of the time. The sign
        // shows while the snake is falling but still above 5.2, just out of the camera's sight,
        // and goes as it comes into view.
        place.Add(new EachFrame(() => sign.Active = it.GetFallState() && snake.Y > 5.2f && !GM1_GameController.instance.m_winGame));
        return place;
    }
}
