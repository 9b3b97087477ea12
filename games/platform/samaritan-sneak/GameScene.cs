namespace Kelmo.Games.OBomSamaritano2;

/// <summary>The road to Jericho between red rocks, as road.txt shows it.</summary>
static class GameScene
{
    public const float Pixel = 1 / 72f, Large = 1.36f * Pixel, PersonSize = 0.92f * Large;

    /// <summary>The light of a robber falls on the rocks, and not behind them.</summary>
    const int Shadow = -40, Light = Shadow + 1, InFront = 20;

    static readonly Picture cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Milk, 0.75f)));

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        Camera.Position = new Vector2(Road.MiddleOf(1), 0);
        World.Current.Camera.PaintInSteps();
        var road = new Road();
        OBS2_GameController game = null!;
        var move = new FirstMove(() => game.m_OnBattle);

        SceneObject[] places = [.. road.Signs.Where(it => Pictures.Hides.ContainsKey(it.Sign)).Select(it => HidingPlace(it.Sign, it.X))];
        var look = new FigureView(Cast.Samaritan with { InRight = null, Stance = Pose.Stand }) { Also = [Gesture.Idle, Gesture.Run, Gesture.Kneel] };
        var samaritan = new SceneObject("Character", at: (places[0].X, Road.Ground), tag: "Player")
        {
            new CircleCollider(0.1f) { IsSolid = false }, new SoundWhile(Sounds.Effect("step"), () => game.IsWalking) { Volume = 0.25f },
            new SceneObject("Look", scale: PersonSize) { look },
        };
        game = new OBS2_GameController { m_samaritan = samaritan, m_samaritanAnimator = look, m_lastCheckPoint = places[0], Rightmost = road.End - 2 };

        var camera = new FollowCamera { Seconds = 0.6f, HalfHeight = 5 };
        var talks = new SceneObject("Talks");
        var (hurtMan, hurtLook) = Somebody("Hurt man", Cast.HurtMan, road.PlaceOf('H'), Gesture.Sit, Pictures.SitsGladly);
        var (innkeeper, innkeeperLook) = Somebody("Innkeeper", Cast.Innkeeper, road.PlaceOf('I') + 1.4f, Gesture.Idle, Gesture.Wave);
        innkeeperLook.FacesLeft = hurtLook.FacesLeft = true;
        var (priest, priestLook) = Passer("Priest", Cast.Priest);
        var (levite, leviteLook) = Passer("Levite", Cast.Levite);
        SceneObject donkey = Animal("Donkey", new AnimalView(Animals.Donkey)), rider = Animal("Riding home", new LivingView(new Rider(Animals.Donkey, Cast.HurtMan with { Mood = Mood.Happy, Stance = Pose.Stand })));
        rider.Add(new Follows(() => samaritan, apart: 2.6f));
        var encounters = new Encounters(road, camera, talks) { HurtMan = hurtMan, HurtLook = hurtLook, Donkey = donkey, RidingHome = rider, InnkeeperLook = innkeeperLook };

        Action? WhoComes(int area) => road.Signs.FirstOrDefault(it => it.Area == area && it.Sign is 'P' or 'L').Sign switch
        {
            'P' => () => encounters.PassBy(priest, priestLook, "priest"),
            'L' => () => encounters.PassBy(levite, leviteLook, "levite"),
            _ => null,
        };
        var time = new Label("", Plate.Style);
        SceneObject way = HudScene.Way(() => (samaritan.X - places[0].X) / (road.PlaceOf('I') - places[0].X));
        way.Add(new EachFrame(() => way.Alpha = Smooth.Towards(way.Alpha, talks.Children.Any() ? 0 : 1, 5 * Time.Delta)));        // what is said lies there
        scene.Add(
        [
            new Panorama(Pictures.Valley, Pixel, FarInn(() => game.m_ChallengeNumber, road.Areas)), Clouds(), Pictures.NewRoad(),
            new SceneObject("Areas") { Enumerable.Range(1, road.Areas).Select(i => new SceneObject("Area", at: (Road.MiddleOf(i), 0)) { new OBS2_NextArea(i, camera) { OnEntered = WhoComes(i) } }) },
            .. places, .. Enumerable.Range(1, road.Areas).Select(i => Lizard.At(Road.MiddleOf(i) - 3 + i % 3 * 2, () => samaritan.X)),
            .. road.Signs.Where(it => it.Sign is '1' or '2').Select(it => Robber(it.Sign, it.X, it.Area, () => game.m_OnBattle)),
            new Prop(Pictures.Inn, at: (road.PlaceOf('I') + 3.6f, Road.Ground + 0.15f), scale: 1.1f * Pixel, order: Shadow),
            hurtMan, innkeeper, priest, levite, donkey, rider, samaritan,
            new SceneObject("Camera") { camera }, new SceneObject("Game") { game, move, encounters },
            new Canvas("Frame")
            {
                TopRow.Pause("Game"), TopRow.Clock(time), new SceneObject("Time") { new OBS2_Timer { m_text = time, Runs = () => game.m_OnBattle && move.IsMade } },
                way, talks,
            },
        ]);
    }

    /// <summary>They drift over the road, wherever one looks, and come in again on the other side.</summary>
    static SceneObject Clouds()
    {
        const float Edge = 11, Pace = 0.22f;
        return new SceneObject("Clouds")
        {
            new Parallax(1),
            Enumerable.Range(0, 4).Select(i =>
            {
                var it = new Prop(cloud, at: (i * 5.6f - Edge, 2.9f + i % 3 * 0.5f), scale: (0.7f + i % 2 * 0.3f) * Pixel, name: "Cloud");
                it.Add(new EachFrame(() => it.X = it.X < -Edge ? Edge : it.X - (Pace + 0.05f * i) * Time.Delta));
                return it;
            }),
        };
    }

    /// <summary>With each screen it is nearer; at last the real one is there.</summary>
    static SceneObject FarInn(Func<int> area, int last)
    {
        SceneObject inn = new Prop(Pictures.FarInn, at: (330, 104));
        return new SceneObject("Far inn")
        {
            inn, new EachFrame(() =>
            {
                inn.Scale = new Vector2(Smooth.Towards(inn.Scale.X, 0.6f + 0.14f * area(), 0.2f * Time.Delta));
                inn.Active = area() < last;
            }),
        };
    }

    /// <summary>A dark hollow in the rocks, and something large before it.</summary>
    static SceneObject HidingPlace(char sign, float x)
    {
        SceneObject place = null!;
        return place = new SceneObject(Pictures.Hides[sign].Name, at: (x, Road.Ground))
        {
            new BoxCollider(new Vector2(2.1f, 2)) { IsSolid = false }, new WhenTouched(() => OBS2_HideCollisions.Enter(place)) { Left = OBS2_HideCollisions.Leave },
            new Prop(Pictures.Hollow, scale: Large, order: Shadow), new Prop(Pictures.Dusk, scale: Large, order: InFront - 1), new Prop(Pictures.Hides[sign].Look, at: (0, -0.42f), scale: 0.8f * Large, order: InFront),
        };
    }

    static SceneObject Robber(char sign, float x, int area, Func<bool> runs)
    {
        bool isSecond = sign == '2';
        OBS2_BadGuyBehaviour robber = null!;
        var look = new FigureView(isSecond ? Pictures.SecondRobber : Pictures.Robber) { Also = [Gesture.Walk, Gesture.Point] };
        var gaze = new Gaze(() => new Vector2(robber.m_HorizontalDirection, 0), length: 20, width: 6, strength: 0.85f) { Position = new Vector2(0, 1.7f), Order = Light };
        robber = new OBS2_BadGuyBehaviour([area], late: isSecond ? 1 : 0) { m_animator = look, Gaze = gaze, Runs = runs };
        return new SceneObject("Robber", at: (x, Road.Ground)) { robber, gaze, new SceneObject("Look", at: (0, isSecond ? -0.65f : -0.3f), scale: PersonSize, order: InFront + (isSecond ? 6 : 5)) { look, new Strides(look) } };
    }

    static (SceneObject, FigureView) Somebody(string name, Figure who, float x, params Gesture[] does)
    {
        var look = new FigureView(who, does[0]) { Also = does };
        return (new SceneObject(name, at: (x, Road.Ground)) { new SceneObject("Look", scale: PersonSize) { look } }, look);
    }

    static (SceneObject, FigureView) Passer(string name, Figure who)
    {
        var (it, look) = Somebody(name, who, 0, Gesture.Walk);
        (it.Active, it.Order, it.Y) = (false, InFront + 5, Road.Ground - 0.5f);              // before the rocks
        return (it, look);
    }

    static SceneObject Animal(string name, Visual look) => new(name, at: (0, Road.Ground), active: false) { new SceneObject("Look", scale: PersonSize) { look } };
}
