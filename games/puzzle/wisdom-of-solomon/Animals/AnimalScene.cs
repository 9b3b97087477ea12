/*
 * Builds one round of the hopping puzzle out of two rows of letters: Hops.Starts says where the
 * animals stand, Hops.Goal where they have to end. The constructor makes animals, stands and the
 * manager that watches them, and All then puts these into the scene with the throne room, the help
 * and the buttons. After a win GoOn leads to the next round or the next puzzle; after a loss Again
 * loads the same round once more.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Seven stands before the throne, three animals from each side, and one place between them.</summary>
sealed class AnimalScene
{
    const float Distance = 164, Top = -196;

    readonly SS2_CharacterBehaviour[] animals;
    readonly SS2_StandBehaviour[] stands;
    readonly SS2_CharacterManager game;
    readonly PeacockWheel wheel = new(scale: 1.2f) { Order = -1 };                // behind the throne, so that the king marvels, too

    AnimalScene()
    {
        string row = Hops.Starts[SS2_CharacterManager.Round];
        // The free stand is skipped, but the others keep their index: in "deABf.C" the C has index
        // 6 and so stands on the seventh stand.
        animals = [.. Enumerable.Range(0, row.Length).Where(i => char.IsLetter(row[i])).Select(i => Animal(row[i], i))];
        // Only after the animals, because Stand looks up in their array who belongs on it.
        stands = [.. Hops.Goal.Select(Stand)];
        game = new()
        {
            allPositions = stands, allCharacters = animals, initialTimer = 240, timerText = new Label("", Plate.Style), onWon = SpreadTail,
            tutorialCanvas = TutorialPages.Hops, youWinPanel = Won(), youLosePanel = Hud.Lost("lost", Why.Time, Again),
        };
    }

    public static void Build(Scene scene) => scene.Add(new AnimalScene().All());

    SceneObject[] All()
    {
        // One button for two uses: it sits in the Hud, and the hint points at it when nobody can
        // hop any more.
        SceneObject again = Hud.Again(game, Again);
        var stuck = new PressHere { IsOnlyWay = true };
        stuck.Add(again, () => game.IsStuck);
        return
        [
            new("Game") { game },
            ThroneRoom.Build(lions: 2), ThroneRoom.Solomon(), wheel, ThroneRoom.Curtains(),
            new("Stands") { stands.Select(stand => stand.Object) },
            new("Animals") { animals.Select(animal => animal.Object) },
            Help(),
            new Canvas("Hud")
            {
                Hud.Common(game, SS2_CharacterManager.SceneName, again, isNew: !SS2_CharacterManager.shouldDestroyTutorial),
                new SceneObject("Stuck") { stuck },
            },
        ];
    }

    static SS2_CharacterBehaviour Animal(char sign, int number)
    {
        Animal kind = Pictures.Animals[sign];
        var animal = new SS2_CharacterBehaviour { Sign = sign, isFacingRight = char.IsUpper(sign), currentStandID = number + 1 };
        // The object needn't be kept, since animal.Object leads to it.
        _ = new SceneObject($"Animal {sign}", PlaceOf(number))
        {
            animal, new Tap(animal.ClickCharacter),
            new SceneObject("Look", scale: Pictures.SizeOf(kind)) { new AnimalView(kind) { FacesLeft = !animal.isFacingRight, Touchable = true } },
        };
        return animal;
    }

    /// <summary>
    /// For the point in the goal no animal is found, so the middle stand has neither an owner nor a
    /// likeness.
    /// </summary>
    SS2_StandBehaviour Stand(char sign, int number)
    {
        var stand = new SS2_StandBehaviour
        {
            id = number + 1, rightCharacter = Array.Find(animals, it => it.Sign == sign)?.Object,
            Glow = new SceneObject("Glow", active: false) { new Prop(Pictures.LitStand), new Prop(Ui.Right, at: (56, -40), name: "Tick") { Order = 1 } },
        };
        var look = new SceneObject("Stand", PlaceOf(number)) { stand, new Image(Pictures.Stand), stand.Glow };
        if (stand.rightCharacter is not null) look.Add(new Prop(Pictures.Likeness(sign), at: (0, -80), name: "Likeness"));
        return stand;
    }

    /// <summary>
    /// Centred on 0: with seven stands, number 0 is at -492, number 3 at 0 and number 6 at 492.
    /// </summary>
    static Vector2 PlaceOf(int stand) => new((stand - (Hops.Goal.Length - 1) / 2f) * Distance, Top);

    /// <summary>
    /// The animals are passed as a query, not as an array. Turned into one here, it would ask
    /// CanHop while all stands still count as empty; they are marked as taken only in the animals'
    /// first frame.
    /// </summary>
    SceneObject Help() => new("Help", order: 5)
    {
        IdleHelp.HowToChoose(
            animals.Where(game.CanHop).Select(it => it.Object), () => game.CanClick && !game.IsStuck,
            first: 2, most: SS2_CharacterManager.Round == 0 ? 1 : 0, right: () => game.Next?.Object),
    };

    EndPanel Won() => new(Texts.Get("won.1"), Texts.Get("won.1.text"), next: GoOn, shows: TutorialPages.AllPassed());

    void GoOn()
    {
        // NextRound raises the round and loads this scene again, whose constructor then reads the
        // new row. Past the last round there would be no row to read.
        if (SS2_CharacterManager.IsLastRound) Scenes.Load(SS2_HanoiManager.SceneName);
        else game.NextRound();
    }

    void SpreadTail()
    {
        // Single needs exactly one 'A' in the row, as all three starts have it.
        SceneObject peacock = animals.Single(it => it.Sign == 'A').Object;
        wheel.Open(peacock.WorldPosition + new Vector2(0, 60));
    }

    /// <summary>Whoever has to begin again is led.</summary>
    void Again()
    {
        Led.Loses();
        game.ReloadScene();
    }
}
