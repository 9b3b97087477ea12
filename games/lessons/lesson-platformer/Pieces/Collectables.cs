using System.Globalization;
using Managers;
using Npc;
using ObjectPool;
using Settings;

namespace Collectables;

/// <summary>Hangs up a word whose letters are coins: who runs along reads it. When the last one is found, the word is said.</summary>
public sealed class BT_CoinsMaster : Component
{
    /// <summary>The words, each a virtue.</summary>
    static readonly IReadOnlyDictionary<string, string> virtues = new Dictionary<string, string>
    {
        ["fe"] = "faith", ["amor"] = "love", ["bondade"] = "kindness", ["honestidade"] = "honesty", ["obediencia"] = "obedience",
        ["perdao"] = "forgiveness", ["gratidao"] = "gratitude", ["respeito"] = "respect", ["sabedoria"] = "wisdom", ["lealdade"] = "loyalty",
    };

    readonly List<SceneObject> coins = [];
    readonly SpokenText voice = new();

    /// <summary>"perdao": in Portuguese, small and without accents. It hangs there in the child's language.</summary>
    public required string word { get; init; }

    /// <summary>Two coins are twice as far from each other.</summary>
    public float coinsSpacing { get; init; } = 1;

    /// <summary>It hangs downwards.</summary>
    public bool verticalSpawn { get; init; }

    public BT_GameSettings settings { get; init; } = new();

    /// <summary>How a lesson calls "forgiveness".</summary>
    public static string WordOf(string virtue) => virtues.First(it => it.Value == virtue).Key;

    /// <returns>The letters in the language of the settings; none for a word that isn't known.</returns>
    public static string Spell(string word, BT_GameSettings settings)
    {
        if (virtues.TryGetValue(word, out string? virtue)) return Term.Languages[settings.SelectedLanguage](Texts.All(virtue));
        World.Current.Log.Error("Coin word not found, check spelling, it is case sensitive, must be lower case, Portuguese language and no accentuation");
        return "";
    }

    protected override void OnFirstFrame()
    {
        Object.Add(voice);
        foreach (var (i, letter) in Spell(word, settings).Index()) SpawnCoin($"{letter}", 2 * i);
    }

    /// <summary>Whoever still calls something after Kiro is heard to his end first.</summary>
    protected override void OnFrame()
    {
        if (coins.Count == 0 || coins.Exists(it => it.Active) || NpcDialogue.instance is { IsCalled: true }) return;
        coins.Clear();
        voice.Text = Spell(word, settings).ToLower(CultureInfo.InvariantCulture);
    }

    void SpawnCoin(string Letter, float Spacing)
    {
        if (ObjectPooler.instance?.SpawnFromPool($"{Letter} Coin", Object.WorldPosition) is not SceneObject coin) return;
        Object.Add(coin);
        coin.Position = coinsSpacing * Spacing * (verticalSpawn ? -Vector2.UnitY : Vector2.UnitX);
        coins.Add(coin);
    }
}

/// <summary>Kiro takes it along.</summary>
public sealed class BT_CoinsCollider : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        ObjectPooler.instance?.SpawnFromPool("Sparkle", Object.WorldPosition);
        BT_AudioHandler.Play(BT_AudioHandler.Coin);
        Object.Active = false;
    }
}
