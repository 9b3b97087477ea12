using Kelmo.Games.LessonPlatformer;
using Managers;

namespace Cinematics;

/// <summary>"calm": a storm breaks, Peter runs to Jesus, who sleeps in the boat, and Jesus calms it.</summary>
sealed class PedroFollowJesusCinematic : FloodCinematic
{
    static readonly AudioClip still = Sounds.Effect("harp-down"), clearFloodMusic = Sounds.Music("calm-lake", new Dress(Lead: "harp"));

    const float CommandSeconds = 2.6f, Wide = 36;

    readonly Person jesus;
    readonly SceneObject clearSky, roughWater, clearWater;

    public PedroFollowJesusCinematic(Stage stage) : base(stage)
    {
        var boat = new Boat(Hull.Fishing)
        {
            Position = stage.At('c', 0, 0.3f), Scale = new Vector2(Looks.Pixel * 1.1f), Order = Stage.AtSea, Wind = () => IsStormy ? 1 : 0.2f,
        };
        stage.Add(roughWater = new Shore(stage.At('b', -2), Wide, stage.Light));
        stage.Add(clearWater = new Shore(stage.At('b', -2), Wide, Daylight.Evening) { Alpha = 0 });
        stage.Add(boat);
        jesus = boat.Board(new Person(Cast.Jesus, gesture: Gesture.Sleep, also: [Gesture.Idle, Gesture.Welcome], facesLeft: true, name: "Jesus"), 0);
        jesus.View.TalksWhile = () => Scenes.Find<CinematicHandler>()!.IsSaidBy("Jesus");
        clearSky = new Panorama(Outlook.Land(stage.Land).In(Daylight.Evening), Looks.Pixel) { Order = -999, Alpha = 0 };
        stage.Add(clearSky);
    }

    protected override IEnumerator<Wait> Tell()
    {
        yield return Run(Flood());

        yield return NextMoment();
        Stage.Npc.myCollider.Enabled = false;
        FigureView pedro = Stage.Npc.Object.Find<FigureView>()!;
        pedro.WalkTo(Stage.At('c', -4), 3, Gesture.Run).Then(() => pedro.FacesLeft = false);
        Stage.Kiro.ForceMovement(0.5f, FlipSprite: false);
        yield return Wait.Seconds(3);
        Stage.Kiro.UnforceMovement();

        yield return NextMoment();
        Stage.Gaze.Follow(jesus);
        jesus.View.Do(Gesture.Welcome);
        yield return Wait.Seconds(CommandSeconds);                    // the wind hears him first
        yield return Flash(() =>
        {
            Clear();
            BT_AudioHandler.instance?.StopAmbience();                 // neither storm nor wind
            BT_AudioHandler.instance?.PlaySfx(still);
            BT_AudioHandler.instance?.PlayMusic(clearFloodMusic, Loop: true);
            (clearSky.Alpha, clearWater.Alpha, roughWater.Alpha) = (1, 1, 0);
            foreach (SceneObject wave in BehindBoat()) wave.Alpha = 0;
        });
        yield return Wait.Seconds(3);
        Stage.Gaze.Follow(null);
    }

    /// <summary>A high wave stands there while it storms.</summary>
    IEnumerable<SceneObject> BehindBoat()
    {
        const float Near = 12;
        float boat = Stage.At('c').X;
        return Scenes.Objects().Where(it => it.Name == nameof(Landmark) && it.WorldPosition.X > boat && it.WorldPosition.X < boat + Near);
    }
}
