namespace Brotevo;

/// <summary>Jesus walks on the water. The wind blows over the lake until he is in the boat.</summary>
public sealed class WeekFifithteenGameManager : DeafeningWeekManager
{
    /// <summary>Letters of the level: where Jesus prays, where he stops on the water, where Peter steps out, and where they land.</summary>
    const char Prayer = 'P', Meeting = 'J', StepOut = 'U', Landing = 'E';

    /// <summary>The soles of those who walk on the water, below the bank.</summary>
    const float Surface = 0.45f;

    public AudioClip WindSound = Sounds.Effect("wind");

    GenerecicNPCBehaviorWeekFifithteen? pedro;

    public void PlayWindEffect() => AudioController.Instance.Play(WindSound, AudioController.SoundType.SoundEffect2D);

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(GenericNPCBehaviorWeekFifithteenMusic) => new GenericNPCBehaviorWeekFifithteenMusic(),
        nameof(GenericNPCWeekFifithteenOneQuestion) => new GenericNPCWeekFifithteenOneQuestion(),
        nameof(GenerecicNPCBehaviorWeekFifithteen) => pedro = Pedro(cue),
        _ => null,
    };

    internal override void Dress(Scene scene, LevelMap map)
    {
        Stretch lake = map.StretchAt((int)map.PlaceOf(Meeting).X);
        float Wind() => pedro is { Jesus: var jesus } && jesus.X < lake.From + lake.Width && Camera.Position.X > lake.From ? 1 : 0;
        scene.Add(Tempest.Wind(Wind));
        scene.Add(new SceneObject("Waves") { Lakes(map).Select(it => Swell.Near(it, rest: map.PlaceOf(Meeting).Y - 0.6f, rise: 0.1f, Wind, order: 4)) });
        scene.Add(new SceneObject("Prayer", at: map.PlaceOf(Prayer), order: -1)
        {
            new SceneObject("Look", scale: LevelScene.Pixel) { new FigureView(Cast.Jesus, Gesture.Pray) },
        });
        scene.Add(FishingBoat(pedro!.Object.X, map.PlaceOf(Meeting).Y, Wind));
    }

    /// <summary>Planks cut the water into blocks, but one water has one swell: else its waves wouldn't meet.</summary>
    static IEnumerable<Block> Lakes(LevelMap map)
    {
        Block? lake = null;
        foreach (Block next in map.Blocks(Sign.WildWater).OrderBy(it => it.X))
        {
            if (lake is Block now && next.X <= now.X + now.Width) lake = now with { Width = Math.Max(now.Width, next.X + next.Width - now.X) };
            else
            {
                if (lake is Block whole) yield return whole;
                lake = next;
            }
        }
        if (lake is Block last) yield return last;
    }

    GenerecicNPCBehaviorWeekFifithteen Pedro(Cue cue)
    {
        Vector2 meeting = cue.Place(Meeting) - new Vector2(0, Surface), landing = cue.Place(Landing);
        var look = new FigureView(Cast.Jesus) { Also = [Gesture.Walk, Gesture.Welcome, Gesture.Idle], FacesLeft = true };
        var jesus = new SceneObject("Jesus on the lake", at: meeting + new Vector2(6, 0), order: -1) { new SceneObject("Look", scale: LevelScene.Pixel) { look } };
        jesus.Alpha = 0;
        cue.World.Add(jesus);
        return new GenerecicNPCBehaviorWeekFifithteen
        {
            Kiro = m_kiroPlayer, Jesus = jesus, JesusAnim = look, JesusSprite = Cue.Face("Jesus"), StrongWind = WindSound,
            JesusIntro = cue.Talk("JesusIntro"), JesusPosIntro = cue.Talk("JesusPosIntro"), JesusSermon = cue.Talk("JesusSermon"),
            jesusStops = meeting.X,
            pedroStepsOut = cue.Place(StepOut) - new Vector2(0, Surface),
            pedroLands = landing, jesusLands = landing + new Vector2(2, 0), kiroLands = landing + new Vector2(4, 0),
        };
    }

    /// <summary>Its near side hides the planks on which Kiro stands.</summary>
    static SceneObject FishingBoat(float x, float deck, Func<float> wind)
    {
        const float Size = LevelScene.Pixel * 1.35f, Keel = 1.15f;
        return new SceneObject("Boat", at: (x - 1.5f, deck - Keel), scale: Size)
        {
            new Prop(Hull.Fishing.Far, order: -6),
            new SceneObject("Mast", at: (-20, 60), order: -5) { new Sail(wind, Coral) },
            new Prop(Hull.Fishing.Near, order: 3),
        };
    }
}
