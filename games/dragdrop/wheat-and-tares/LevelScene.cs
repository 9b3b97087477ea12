/*
 * Puts one level together: the constructor prepares the game, the belt and both kinds of sheaf,
 * and All lists everything for the scene. The belt brings out sheaves, each with a DragPiece that
 * aims at the "Whole" halves of basket and oven. There the DropPlace made in Destination judges
 * the sheaf, and SPJT1_DestinationBehaviour is told whether it was taken or refused. In the last
 * level Kiro's call, found through SPJT1_KiroSays.Found, has a say in that judgement.
 */
namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The belt runs in front of basket and oven. In the second level it is evening, and Kiro calls.</summary>
sealed class LevelScene
{
    const float HalfBelt = 740, InTheMiddle = -58;

    static readonly Template ring = new(() => new Prop(Pictures.SmokeRing, scale: 0.4f)), stars = Bursts.Stars();

    readonly SPJT1_GameController game;
    readonly bool kiroCalls;
    readonly SceneObject basket = Basket(), oven = Oven();
    readonly Wallpaper planks = new(Pictures.Planks, HalfBelt * 2, Pictures.PlankHeight);
    readonly Belt belt;

    LevelScene(int level)
    {
        kiroCalls = level == SPJT1_GameController.Levels;
        // In the first level no SPJT1_KiroSays is placed, so there is nobody to call and this does
        // nothing.
        game = new(level) { OnBegin = () => SPJT1_KiroSays.Found?.ChangeKiroSpeech() };
        // These names are more than labels: a DropPlace tells wheat by a name that starts with
        // "Trigo".
        Template wheat = Sheaf("Trigo", Pictures.Wheat), tares = Sheaf("Joio", Pictures.Weeds);
        belt = new(from: new(-HalfBelt, Yard.Belt), to: new(HalfBelt, Yard.Belt))
        {
            Seconds = 10, Every = 2, Look = planks, Next = () => Chance.Whole(0, 2) == 1 ? wheat : tares,
        };
    }

    public static void Build(Scene scene, int level) => scene.Add(new LevelScene(level).All());

    SceneObject[] All() =>
    [
        new SceneObject("Game") { game, new BackgroundMusic(Yard.Music), new SPJT1_TreadmillBehaviour(belt), Fire(), Clatter() },
        Yard.Land(isEvening: kiroCalls),
        .. kiroCalls ? Kiro() : [Donkey()],
        basket, oven,
        new SceneObject("Planks", at: (0, Yard.Belt - 22)) { planks }, belt,
    ];

    SoundWhile Fire() => new(Sounds.Effect("fire"), game.GetPlayable) { Volume = 0.25f };

    /// <summary>Plank upon plank, faster when the belt hurries.</summary>
    SoundWhile Clatter() => new(Sounds.Effect("knock"), game.GetPlayable) { Volume = 0.14f, Pitch = () => belt.Haste > 1 ? 1.5f : 1 };

    static SceneObject Donkey() => new("Donkey", at: (InTheMiddle, Yard.Floor), scale: 1.1f) { new AnimalView(Animals.Donkey) };

    static SceneObject[] Kiro()
    {
        // The same sign is given to SPJT1_KiroSays and placed beside it in the scene, so that what
        // is called is also what is seen.
        var sign = new CalledSign(at: (InTheMiddle, 190));
        return [new Person(Cast.Kiro, at: (InTheMiddle, Yard.Floor), scale: 1.25f, facesLeft: false),
            new SceneObject("Kiro says") { new SPJT1_KiroSays(sign), sign }];
    }

    /// <summary>What is let go beside both rides on. When the level is over, nothing in the hand is judged.</summary>
    Template Sheaf(string name, Picture look) => new(() => new SceneObject(name)
    {
        new Image(look) { Touchable = true },
        new DragPiece
        {
            targets = [basket.Child("Whole")!, oven.Child("Whole")!], missed = LetGo.Stays, refused = LetGo.Vanishes, reach = 130,
            runs = () => SPJT1_GameController.IsPlaying, takenSound = null, refusedSound = null,
        },
    });

    /// <summary>It fills up, ear by ear.</summary>
    static SceneObject Basket()
    {
        var look = new Image(Pictures.Baskets[1]);
        return Destination("Basket", new(-385, Yard.Floor), scale: 1, look, Pictures.BrokenBasket, isWheat: true, basket =>
        {
            stars.Copy(at: basket.WorldPosition + new Vector2(0, 130));
            // Multiplied before it is divided, as these are whole numbers. The 1 added to Count
            // stands for the sheaf just brought: with Goal - 1 counted, the index is 1 + 5 = 6,
            // the last picture, with all ears.
            look.Picture = Pictures.Baskets[1 + (SPJT1_HudController.instance.m_trigoCounter.Count + 1) * (Pictures.Ears - 1) / SPJT1_HudController.Goal];
        });
    }

    /// <summary>It looks at what the child does, and burps a ring of smoke for every bundle.</summary>
    static SceneObject Oven()
    {
        SceneObject oven = Destination("Oven", new(372, Yard.Floor), scale: 1.36f, new Image(Pictures.BlindOven), Pictures.BrokenOven, isWheat: false, oven =>
        {
            // The top of the chimney: DrawOven has its middle at 76 and its upper edge at 282, and
            // times the oven's scale of 1.36 that is about 103 and 384. Another scale needs
            // another offset here.
            SceneObject smoke = ring.Copy(at: oven.WorldPosition + new Vector2(104, 385));
            smoke.ScaleTo(new Vector2(1.5f), 1.6f);
            smoke.FadeTo(0, 1.6f);
            smoke.MoveTo(smoke.Position + new Vector2(-30, 110), 1.6f).Then(smoke.Destroy);
        });
        foreach (int side in new[] { -1, 1 })
        {
            Vector2 home = new(side * Pictures.EyeX, Pictures.EyeY);
            var pupil = new Prop(Pictures.Pupil, at: home);
            pupil.Add(new EachFrame(() =>
            {
                // From the eye to the pointer. The eye's place is given in the oven's own measure,
                // so it has to be scaled before it is compared with places in the world.
                Vector2 way = Input.Pointer.Position - oven.WorldPosition - home * oven.Scale;
                // At most 11 from the middle, which keeps the pupil, 12 by 14, within the white of
                // 25 by 27. A pointer 6 away moves it 5.5; the lower limit of 12 also prevents a
                // division by zero when the pointer is right on the eye.
                pupil.Position = home + way / MathF.Max(12, way.Length()) * 11;
            }));
            // It belongs to the whole oven and goes with it; the broken one has its shut eyes
            // drawn in.
            oven.Child("Whole")!.Add(pupil);
        }
        return oven;
    }

    static SceneObject Destination(string name, Vector2 at, float scale, Image whole, Picture broken, bool isWheat, Action<SceneObject> thank)
    {
        var destination = new SceneObject(name, at, scale);
        var clock = new Image(Pictures.RepairClock) { From = FillFrom.Clockwise };
        SceneObject good = new("Whole"), bad = new("Broken", active: false)
        {
            new Prop(broken),
            new SceneObject("Repair", at: (0, 120))
            {
                new Prop(Pictures.EmptyRepairClock), new SceneObject("Clock") { clock }, new Prop(Pictures.Hammer) { new Sway(14, 0.5f) },
            },
        };
        var behaviour = new SPJT1_DestinationBehaviour
        {
            m_good = good, m_bad = bad, m_timer = clock,
            Thank = () => thank(destination),
            Count = () => { if (isWheat) SPJT1_HudController.instance.AddTrigo(); else SPJT1_HudController.instance.AddJoio(); },
        };
        good.Add(whole);
        // Two things must agree: the sheaf's kind and, if Kiro calls, the kind he wants. Weeds
        // brought to the oven while he calls for wheat pass the first test and fail the second.
        // Without Kiro the second compares isWheat with itself and is true.
        good.Add(new DropPlace(sheaf => sheaf.Name.StartsWith("Trigo", StringComparison.Ordinal) == isWheat
            && (SPJT1_KiroSays.Found?.GetTrigo() ?? isWheat) == isWheat)
        {
            room = int.MaxValue, onTaken = behaviour.Take, onRefused = behaviour.Refuse,
        });
        destination.Add(behaviour);
        destination.Add(good);
        destination.Add(bad);
        return destination;
    }
}
