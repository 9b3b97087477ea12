namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Seven stands before the throne, three animals from each side, and one place between them.</summary>
static class AnimalScene
{
    const float Distance = 164, Top = -196;

    public static void Build(Scene scene)
    {
        SS2_StandBehaviour[] stands = [.. Hops.Goal.Select((sign, i) => new SS2_StandBehaviour { id = i + 1, Glow = new SceneObject("Glow", active: false) { new Prop(Pictures.LitStand), new Prop(Ui.Right, at: (56, -40), name: "Tick") { Order = 1 } } })];
        SS2_CharacterBehaviour[] animals = [.. Hops.Starts[SS2_CharacterManager.Round].Select((sign, i) => (sign, i)).Where(it => it.sign != '.').Select(it => new SS2_CharacterBehaviour { Sign = it.sign, isFacingRight = char.IsUpper(it.sign), currentStandID = it.i + 1 })];
        var wheel = new PeacockWheel(scale: 1.2f) { Order = -1 };                // behind the throne, so that the king marvels, too
        SS2_CharacterBehaviour peacock = animals.Single(it => it.Sign == 'A');
        var game = new SS2_CharacterManager
        {
            allPositions = stands, allCharacters = animals, initialTimer = 240,
            onWon = () => peacock.Object.Later(0.5f, () => wheel.Open(peacock.Object.WorldPosition + new Vector2(0, 60))),
        };
        scene.Add(
            new SceneObject("Game") { game },
            ThroneRoom.Build(lions: 2), ThroneRoom.Solomon(), wheel, ThroneRoom.Curtains(),
            new SceneObject("Stands") { stands.Select((stand, i) => Stand(stand, i)) },
            new SceneObject("Animals") { animals.Select(Animal) });
        for (int i = 0; i < stands.Length; i++) stands[i].rightCharacter = Array.Find(animals, it => it.Sign == Hops.Goal[i])?.Object;
        scene.Add(new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(animals.Where(game.CanHop).Select(it => it.Object), () => game.CanClick, first: 2, most: SS2_CharacterManager.Round == 0 ? 1 : 0) }, Hud.OfAnimals(game));
    }

    static SceneObject Stand(SS2_StandBehaviour stand, int number)
    {
        var look = new SceneObject("Stand", PlaceOf(number)) { stand, new Image(Pictures.Stand), stand.Glow };
        if (Hops.Goal[number] != '.') look.Add(new Prop(Pictures.Likeness(Hops.Goal[number]), at: (0, -80), name: "Likeness"));
        return look;
    }

    static SceneObject Animal(SS2_CharacterBehaviour animal)
    {
        Animal kind = Pictures.Animals[animal.Sign];
        return new SceneObject($"Animal {animal.Sign}", PlaceOf(animal.currentStandID - 1))
        {
            animal, new Tap(animal.ClickCharacter),
            new SceneObject("Look", scale: Pictures.SizeOf(kind)) { new AnimalView(kind) { FacesLeft = !animal.isFacingRight, Touchable = true } },
        };
    }

    static Vector2 PlaceOf(int stand) => new((stand - (Hops.Goal.Length - 1) / 2f) * Distance, Top);
}
