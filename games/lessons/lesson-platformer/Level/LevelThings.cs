/*
 * Reads the letters of one stretch and makes a scene object for each that stands for something. Of
 * walks through the signs, hands quiet stretches to Quiet and the others to its own switch, and
 * collects sleepers and gift coins on the way. After the loop it puts these to sleep, adds a Waker
 * for the sleepers and ties the lever to the door, so a caller must take the sequence to its end.
 * Boards gives the fixed planks apart from this, and People builds those one can talk with, who
 * turn towards Kiro.
 */
using Collectables;
using EnemyScripts;
using Gameplay;
using Kelmo.Films;
using Npc;
using Scenario;
using Settings;
using Settings.Enemy;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Puts into a stretch what its letters mean. stretches.txt explains them.</summary>
sealed class LevelThings(Lesson lesson, BT_GameSettings settings, LevelMap map, Looks looks)
{
    /// <summary>
    /// DoorHeight is both the door's size and the way it rises in Open, so an open door leaves its
    /// whole doorway free.
    /// </summary>
    const float Pixel = Looks.Pixel, DoorHeight = 14, BehindLamp = 6.5f;

    /// <summary>Nearer to a stretch's beginning nobody flies to and fro: he would meet Kiro while he sits beside his lamp.</summary>
    const float FromLamp = 5;

    static readonly AudioClip bump = Sounds.Effect("knock"), rustle = Sounds.Effect("drop"), opens = Sounds.Effect("door-open"), pull = Sounds.Effect("fits");

    static readonly Template sparkle = Bursts.Stars(Pixel);

    static readonly Picture coin = Pen.Draw(Things.Coin);

    /// <summary>All of a stretch, and a trigger before it that wakes what flies and rolls there.</summary>
    public IEnumerable<SceneObject> Of(Part part, int to)
    {
        var asleep = new List<SceneObject>();
        var gifts = new List<SceneObject>();
        SceneObject? door = null, lever = null;
        // The end column belongs to the next stretch: from 10 to 30 takes columns 10 to 29.
        foreach (var (x, y, sign) in map.Signs.Where(it => it.X >= part.From && it.X < to).ToArray())
        {
            // The middle of the place's lower edge. What floats or is round adds its own height to
            // it.
            var foot = new Vector2(x + 0.5f, y);
            // In a quiet stretch letters without a meaning are passed over, elsewhere an unknown
            // one throws, so a new letter needs its own case here. The guarded '*' must stay
            // before the plain one, or a coin above a rising board would be made twice.
            SceneObject? it = part.Passage.IsQuiet ? Quiet(sign, foot, part, to) : sign switch
            {
                'h' => Helper(foot, part, new EnemyAttributes()),
                'H' => Helper(foot, part, new EnemyAttributes { maxHealth = 3 }),
                'k' => Helper(foot, part, new EnemyAttributes { attackSpeed = 1.3f }),
                'K' => Helper(foot, part, new EnemyAttributes { attackSpeed = 1.3f, maxHealth = 3 }),
                'w' => Helper(foot, part, new EnemyAttributes { hasMovement = true }),
                '*' when map[x, y - 1] == 'm' => null,                // comes with its board
                '*' => Coin(foot),
                '+' => Coin(foot),
                '&' => Prickles(foot),
                '_' => Spring(foot),
                'm' => Rising(foot),
                'b' => foot.X - part.From < FromLamp ? null : Flyer(foot),
                'v' => Hanging(foot),
                'o' => new SceneObject("Rolling", foot + new Vector2(0, 0.5f)) { new PropSpawner { propTemplate = "Rolling thing" } },
                'D' => door = Door(foot),
                'L' => lever = new SceneObject("Lever", foot, order: -1) { new BoxCollider(new Vector2(0.8f, 1.4f), new Vector2(0, 0.7f)), looks.Handle },
                Sign.Ground or Sign.Planks or Sign.WildWater or Sign.Hero => null,
                _ => throw new FormatException($"{Stock.File}: nobody knows what '{sign}' means in \"{part.Passage.Key}\""),
            };
            if (it is null) continue;
            // These stay in the lists after they are handed out, because they are switched off
            // only when the loop is over.
            if (sign is 'b' or 'o' or 'v') asleep.Add(it);
            if (sign == '+') gifts.Add(it);
            yield return it;
            // The counterpart of the guarded '*' case: the coin right above an 'm' is made here,
            // where its board is known.
            if (sign == 'm' && map[x, y + 1] == '*') yield return CoinOn(it);
        }
        // Runs once the caller has taken all the things of the loop. Gifts wait for the lever,
        // sleepers for the Waker.
        foreach (SceneObject it in gifts.Concat(asleep)) it.Active = false;
        if (asleep.Count > 0) yield return Waker(part, asleep);
        // Tied only after the loop, since the door's letter may come later than the lever's. A
        // stretch with a lever needs a door as well, and of several levers or doors the last one
        // read counts.
        lever?.Add(new WhenTouched(() => Open(lever, door!, gifts)) { Once = true, Sound = pull });
    }

    /// <summary>Opens a stretch's door, and its coins show the way there. Often it is out of sight: a light flies to it.</summary>
    static void Open(SceneObject lever, SceneObject door, List<SceneObject> gifts)
    {
        opens.Play();
        // Counts on the lever having an image somewhere below it, which comes with looks.Handle.
        lever.Find<Image>()!.Flip = true;
        foreach (SceneObject it in gifts) it.Active = true;
        const float Chest = 1.2f, PerSecond = 16;
        // Taken before the door starts to rise, so the light flies to where the door stood.
        Vector2 goal = door.Position + new Vector2(0, Chest);
        var light = new Prop(Looks.GreatLight, scale: Pixel * 0.8f, order: 20);
        lever.Add(light);
        // The time follows from the distance, so the light is equally quick on average for near
        // and far doors: 32 away takes 2 seconds. On arrival it is replaced by stars.
        light.MoveTo(goal, Vector2.Distance(lever.WorldPosition, goal) / PerSecond, Ease.InOutQuad).Then(() =>
        {
            light.Destroy();
            sparkle.Copy(at: goal);
        });
        door.MoveTo(door.Position + new Vector2(0, DoorHeight), 0.8f);
    }

    /// <summary>So early that nobody sees it appear.</summary>
    static SceneObject Waker(Part part, List<SceneObject> asleep)
    {
        const float Before = 12, High = 40;
        // The middle lies 4 before the stretch and the box is 12 wide, so it reaches from 10
        // before the beginning to 2 behind it. A stretch from 40 on is woken between 30 and 42.
        return new SceneObject("Waker", at: (part.From - Before / 2 + 2, High / 2), layer: Layers.Still)
        {
            new BoxCollider(new Vector2(Before, High)), new Standalone.ObjectTrigger(asleep),
        };
    }

    /// <summary>Somebody to talk with, and the word. The places of told scenes are kept for those who need them: <see cref="Course"/> knows them.</summary>
    SceneObject? Quiet(char sign, Vector2 foot, Part part, int to) => sign switch
    {
        '1' => People.Make(lesson.People[part.Person!.Value], part.Person.Value, foot),
        'A' => Word(lesson.People[part.Person!.Value].LeadsOn ? foot with { X = to + BehindLamp } : foot),
        _ => null,
    };

    /// <summary>
    /// The foot comes from Quiet. For a person who leads on it lies 6.5 behind the stretch's end,
    /// though the word still belongs to this stretch.
    /// </summary>
    SceneObject Word(Vector2 foot)
    {
        const float High = 1.1f;
        return new SceneObject("Word", foot + new Vector2(0, High)) { new BT_CoinsMaster { word = lesson.Word, settings = settings } };
    }

    SceneObject Helper(Vector2 foot, Part part, EnemyAttributes attributes)
    {
        bool isStrong = attributes.maxHealth > 1;
        // On the ground, or with equally many places on both sides, he looks left. On a storey
        // with 2 places to the left and 5 to the right he looks right.
        bool looksRight = foot.Y > Course.Ground && FloorBeside(foot, 1) > FloorBeside(foot, -1);
        // One more than the number of this part's own lamp, which is the number the next part's
        // lamp carries.
        var enemy = new EnemyCollider { myAttributes = attributes with { checkPointId = part.Number + 1 }, LooksRight = looksRight };
        var body = new AnimalView(Pool.Grumo);
        // The cloud hangs above the animal's own height, in the measure of the scaled "Look". A
        // strong helper's cloud is larger and sits higher.
        float high = body.Bounds.Height;
        var cloud = new SceneObject("Cloud", at: (0, high + (isStrong ? 14 : 4)), scale: isStrong ? 0.85f : 0.55f, order: 2) { new Image(Looks.Cloud) };
        return new SceneObject("Helper", foot, layer: Layers.Helper, order: -1)
        {
            new BoxCollider(new Vector2(0.8f, 1.3f), new Vector2(0, 0.65f)),
            new Body { Upright = true, Friction = 0, GravityScale = LevelScene.Heavy },
            enemy,
            new SceneObject("Look", scale: Pool.GrumoSize) { new Prop(Looks.Gloom, order: -3), body, cloud, new EnemyLook(enemy, body, cloud) },
        };
    }

    /// <summary>So many places one can walk there on the same height: who guards a storey looks along it.</summary>
    int FloorBeside(Vector2 foot, int side)
    {
        // The cast takes the half place off foot.X again, giving the column. Counting stops at the
        // first column whose floor is not at this height: from column 12 to the right, with 13 and
        // 14 level and 15 lower, it gives 2.
        int x = (int)foot.X, y = (int)foot.Y, places = 0;
        while (map.Floor(x + side * (places + 1), y) == y) places++;
        return places;
    }

    static SceneObject Coin(Vector2 foot)
    {
        var look = new SceneObject("Look", scale: Pixel * 0.8f) { new Image(coin) };
        return new("Coin", foot + new Vector2(0, 0.5f), layer: Layers.Still, order: 1)
        {
            new CircleCollider(0.5f), new CoinBehaviour { Look = look }, look,
        };
    }

    static SceneObject CoinOn(SceneObject board)
    {
        SceneObject coin = Coin(board.Position);
        // The coin keeps the distance it has now, 0.5 above the board's top. For an 'm' at height
        // 3 the top is at 4 and the coin at 4.5, just where a plain coin from height 4 would be.
        coin.Add(new Rides(board, coin.Y - board.Y));
        return coin;
    }

    SceneObject Prickles(Vector2 foot) => new("Prickles", foot, tag: "Obstacle", layer: Layers.Still, order: 2)
    {
        new BoxCollider(new Vector2(0.7f, 0.5f), new Vector2(0, 0.25f)), new Trap { killOnTrigger = false, trapSfx = rustle }, looks.Of("prickle", 0.95f),
    };

    SceneObject Spring(Vector2 foot)
    {
        // The trampoline needs the same look that is drawn, so it is made first and used twice.
        SceneObject look = looks.Of("spring", 0.8f);
        return new SceneObject("Spring", foot, layer: Layers.Still, order: -1)
        {
            new BoxCollider(new Vector2(1, 0.5f), new Vector2(0, 0.25f)), new Trampoline { Look = look }, look,
        };
    }

    /// <summary>
    /// Of switches it off after making it, and the Waker before the stretch has it in its list.
    /// </summary>
    SceneObject Flyer(Vector2 foot) => new("Flyer", foot + new Vector2(0, 0.5f), tag: "Obstacle", layer: Layers.Still, order: 3)
    {
        new CircleCollider(0.45f),
        new PropsMovement { velocity = -2, patrols = true, minPosition = -3, maxPosition = 3 },
        new Trap { killOnTrigger = false, trapSfx = bump },
        looks.Flying(1.1f),
        new SceneObject("Beware", scale: Pixel) { DangerSign.Over(height: 92) },              // a butterfly smiles, and costs a heart
    };

    SceneObject Hanging(Vector2 foot)
    {
        const float Thread = 14, Above = 0.5f;
        // How far the floor lies below. With the foot at 6 and the floor at 2 this is 4 and
        // targetPos becomes -3.5: the higher it hangs, the farther down its target.
        float deep = foot.Y - map.Floor((int)foot.X, (int)foot.Y);
        return new SceneObject("Hanging", foot + new Vector2(0, 0.5f), tag: "Obstacle", layer: Layers.Still, order: 3)
        {
            new CircleCollider(0.45f),
            new SpiderTrap { targetPos = Above - deep },
            new Trap { killOnTrigger = false, trapSfx = bump },
            new SceneObject("Thread", at: (0, Thread / 2 + 0.3f)) { new Bar(0.07f, Thread, Linen) },
            looks.Of("hang", 1.1f, isCentred: true),
        };
    }

    /// <summary>
    /// Stands on the ground layer with a body moved by hand, as boards do, and Open moves it. Its
    /// picture is drawn at DoorHeight / Pixel because "Look" shrinks it by Pixel again, which makes
    /// it as high as the box.
    /// </summary>
    static SceneObject Door(Vector2 foot) => new("Door", foot, layer: Layers.Ground, order: -1)
    {
        new BoxCollider(new Vector2(0.8f, DoorHeight), new Vector2(0, DoorHeight / 2)), new Body(Moved.ByHand) { Friction = 0 },
        new SceneObject("Look", scale: Pixel) { new Image(Looks.Door(DoorHeight / Pixel)) },
    };

    /// <summary>A board three places wide that goes up and down.</summary>
    SceneObject Rising(Vector2 foot)
    {
        // The top lies at the upper edge of the letter's place, and the board reaches 1.5 to each
        // side of its middle.
        SceneObject board = Board(foot.X, foot.Y + 1, 3);
        board.Add(new FloatingPlataform());
        return board;
    }

    /// <summary>All thin boards, and the bridges.</summary>
    public IEnumerable<SceneObject> Boards => map.Blocks(Sign.Planks).Select(it => Board(it.Middle.X, it.Top, it.Width));

    /// <summary>Bears from above only.</summary>
    SceneObject Board(float x, float top, int places)
    {
        const float Thick = 0.35f;
        // Moved down by half its thickness, so that the object's own height is the surface one
        // stands on. ThinBoard gets this same box.
        var box = new BoxCollider(new Vector2(places, Thick), new Vector2(0, -Thick / 2));
        return new SceneObject("Board", at: (x, top), layer: Layers.Ground, order: -1)
        {
            box, new Body(Moved.ByHand) { Friction = 0 }, new ThinBoard(box), new SceneObject("Look", scale: Pixel) { new Image(looks.Board(places)) },
        };
    }
}

/// <summary>The people of a lesson, who stood by when it happened.</summary>
static class People
{
    /// <summary>Nobody runs past them, nor jumps over them. What they hold out doesn't touch Kiro's face.</summary>
    const float Near = 1.6f, High = 30, Beside = 0.55f;

    /// <summary>
    /// One look is shared: it is measured for the width, drawn, and turned by the notice trigger.
    /// </summary>
    public static SceneObject Make(Bystander person, int number, Vector2 foot)
    {
        Visual look = Look(person);
        float scale = Looks.ScaleOf(look);
        // Left is negative for a look that reaches out to the left, so a wide one widens the box.
        // Reaching 1.5 gives 0.55 + 1.5 = 2.05, while reaching 0.8 gives 1.35 and Near's 1.6
        // holds.
        float near = MathF.Max(Near, Beside - look.Bounds.Left * scale);
        // Two boxes of one size, since each script has its own: touch serves the talk, notices on
        // a child object serves the turning.
        BoxCollider touch = new(new Vector2(2 * near, High), new Vector2(0, High / 2)), notices = new(new Vector2(2 * near, High), new Vector2(0, High / 2));
        return new SceneObject($"Person {number + 1}", foot, layer: Layers.Still, order: -1)
        {
            touch, new NpcScript { Person = person, myAttributes = Of(person, number), myCollider = touch },
            new SceneObject("Look", scale: scale) { look },
            new SceneObject("Notices", layer: Layers.Still)
            {
                notices, new TriggerAction { flipToPlayerAction = isLeft => Turn(look, isLeft), myCollider = notices },
            },
        };
    }

    /// <summary>
    /// Without music of their own npcMusic stays null.
    /// </summary>
    static NpcAttributes Of(Bystander person, int number) =>
        new(number) { vanishes = person.GoesAway, npcMusic = person.Music is string own ? Sounds.Music(own) : null };

    static void Turn(Visual somebody, bool isLeft)
    {
        // The two kinds of view share no FacesLeft that Visual offers, hence the cast. Whatever
        // Look returns must be a FigureView or a LivingView, or this throws.
        if (somebody is FigureView person) person.FacesLeft = isLeft;
        else ((LivingView)somebody).FacesLeft = isLeft;
    }

    /// <summary>
    /// They face left at first, towards the beginning of the course. Figures can wave as well;
    /// whoever isn't a Figure must be an Animal, or the cast throws.
    /// </summary>
    static Visual Look(Bystander person) => Wardrobe.Somebody(person.Who) switch
    {
        Figure figure => new FigureView(figure) { FacesLeft = true, Also = [Gesture.Wave] },
        var animal => new AnimalView((Animal)animal) { FacesLeft = true },
    };
}
