namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The belt runs through the barn, in front of basket and oven. In the second level it is evening, and Kiro calls.</summary>
static class LevelScene
{
    const float HalfBelt = 740;

    static readonly Template ring = new(() => new Prop(Pictures.SmokeRing, scale: 0.4f)), stars = Bursts.Stars();

    public static void Build(Scene scene, int level)
    {
        bool kiroCalls = level == SPJT1_GameController.Levels;
        CalledSign? sign = kiroCalls ? new CalledSign(at: (0, 176)) : null;
        SceneObject basket = Basket(), oven = Oven();
        var game = new SPJT1_GameController(level) { OnBegin = () => SPJT1_KiroSays.Found?.ChangeKiroSpeech() };
        var look = new Wallpaper(Pictures.Planks, HalfBelt * 2, Pictures.PlankHeight);
        Template wheat = Sheaf("Trigo", Pictures.Wheat, basket, oven), tares = Sheaf("Joio", Pictures.Weeds, basket, oven);
        var belt = new Belt(from: new(-HalfBelt, Barn.Belt), to: new(HalfBelt, Barn.Belt)) { Seconds = 10, Every = 2, Next = () => Chance.Whole(0, 2) == 1 ? wheat : tares, Look = look };
        scene.Add(
            new SceneObject("Game") { game, new BackgroundMusic(Barn.Music), new SPJT1_TreadmillBehaviour(belt), new SoundWhile(Sounds.Effect("fire"), game.GetPlayable) { Volume = 0.25f } },
            Barn.Room(atDusk: kiroCalls),
            new Person(kiroCalls ? Cast.Kiro : Barn.Owner, at: (0, Barn.Floor - 20), scale: 1.2f, facesLeft: false),
            basket, oven,
            new SceneObject("Planks", at: (0, Barn.Belt - 22)) { look },
            belt,
            Barn.Front());
        if (sign is not null) scene.Add(new SceneObject("Kiro says") { new SPJT1_KiroSays(sign), sign });
    }

    /// <summary>What is let go beside both rides on. When the level is over, nothing in the hand is judged.</summary>
    static Template Sheaf(string name, Picture look, SceneObject basket, SceneObject oven) => new(() => new SceneObject(name)
    {
        new Image(look) { Touchable = true },
        new DragPiece
        {
            targets = [basket.Child("Whole")!, oven.Child("Whole")!], missed = LetGo.Stays, refused = LetGo.Vanishes, reach = 130,
            runs = () => SPJT1_GameController.IsPlaying, takenSound = null, refusedSound = null,
        },
    });

    static SceneObject Basket() => Destination("Basket", -Barn.BesideDoor, Pictures.Basket, Pictures.BrokenBasket, isWheat: true, basket => stars.Copy(at: basket.WorldPosition + new Vector2(0, 130)));

    /// <summary>It burps a ring of smoke for every bundle.</summary>
    static SceneObject Oven() => Destination("Oven", Barn.BesideDoor, Pictures.Oven, Pictures.BrokenOven, isWheat: false, oven =>
    {
        SceneObject smoke = ring.Copy(at: oven.WorldPosition + new Vector2(0, 250));
        smoke.ScaleTo(new Vector2(1.5f), 1.6f);
        smoke.FadeTo(0, 1.6f);
        smoke.MoveTo(smoke.Position + new Vector2(-30, 150), 1.6f).Then(smoke.Destroy);
    });

    static SceneObject Destination(string name, float x, Picture whole, Picture broken, bool isWheat, Action<SceneObject> thank)
    {
        var destination = new SceneObject(name, at: (x, Barn.Floor));
        var clock = new Image(Pictures.RepairClock) { From = FillFrom.Clockwise };
        SceneObject good = new("Whole"), bad = new("Broken", active: false)
        {
            new Prop(broken), new SceneObject("Repair", at: (0, 120)) { new Prop(Pictures.EmptyRepairClock), new SceneObject("Clock") { clock }, new Prop(Pictures.Hammer) { new Sway(14, 0.5f) } },
        };
        var behaviour = new SPJT1_DestinationBehaviour
        {
            m_good = good, m_bad = bad, m_timer = clock,
            Thank = () => thank(destination),
            Count = () => { if (isWheat) SPJT1_HudController.instance.AddTrigo(); else SPJT1_HudController.instance.AddJoio(); },
        };
        good.Add(new Image(whole));
        good.Add(new DropPlace(sheaf => sheaf.Name.StartsWith("Trigo", StringComparison.Ordinal) == isWheat && (SPJT1_KiroSays.Found?.GetTrigo() ?? isWheat) == isWheat)
        {
            room = int.MaxValue, onTaken = behaviour.Take, onRefused = behaviour.Refuse,
        });
        destination.Add(behaviour);
        destination.Add(good);
        destination.Add(bad);
        return destination;
    }
}
