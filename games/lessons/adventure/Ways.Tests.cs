/*
 * Plays every ready piece of way in a small level of its own, between a start and an end of plain
 * meadow. Pass checks the laid map first, for even ground and stars within reach, and then lets
 * the game play it until the person at the end says hello. A last test covers a name that doesn't
 * exist.
 */
using Brotevo;

namespace Kelmo.Tests.Games;

/// <summary>Ready pieces of way: whoever adds one to a week need not try it.</summary>
public sealed class AdventureWayTests
{
    public static TheoryData<string> All => [.. ReadyWays.Names];

    [Theory, MemberData(nameof(All))]
    public void Each_is_passed_and_gives_all_it_has(string name) => Assert.All([4, 6, 7], deep => Pass(name, deep));

    static void Pass(string name, int deep)
    {
        string[] level = ReadyWays.Lay(
        [
            "[Start: Meadow, grass]", "  @", .. Enumerable.Repeat("######", deep),
            "[Way: Meadow, grass]", $"ways: {name}; find o; stand f t",
            "[End: Meadow, grass]", "          1", .. Enumerable.Repeat("################", deep),
        ]);
        using Play play = Play.Game("adventure");
        LevelMap map = Sign.Read(level);
        var he = new Talker("Gatekeeper", new Term("Ele", "He", "Él"), Hello: [new Term("Olá", "Hello", "Hola")]);
        var file = new WeekFile("run", [], [], [he]) { Signs = { ['o'] = "find Loaf" } };
        // Each stretch must begin on a floor as high as the ground rows given, or the pieces would
        // not join without a step.
        Assert.Equal(Enumerable.Repeat(deep, map.Stretches.Count), map.Stretches.Select(it => map.Floor(it.From, map.Height)));
        var reach = new Reach(map, file.Meanings);
        // Arriving at the end doesn't prove that the stars could be had, so they are checked on
        // the map by themselves.
        Assert.All(map.Signs.Where(it => Mechanics.IsStar(file.Meanings.GetValueOrDefault(it.Sign))), it =>
            Assert.True(reach.Touches(it.X, it.Y), $"too high: {it}"));
        World.Current.Scenes.Shell.Add("Test", scene => LevelScene.Build(scene, map, file, new WeekTwentyFourGameManager()));
        Scenes.Load("Test");
        play.Wait(0.3f);
        // The greeting belongs to the only person in the level, so seeing it means that the way
        // was passed; 30 seconds is the limit.
        play.Until(() => play.Sees("Hello"), seconds: 30, meanwhile: play.Fairly);
    }

    [Fact]
    public void An_unknown_one_is_told() =>
        Assert.Contains("no way \"lake\"", Assert.Throws<FormatException>(() => ReadyWays.Lay(["[A: Meadow]", "ways: hills, lake"])).Message);
}
