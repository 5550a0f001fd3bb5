namespace Zorvel.Ui.Rewards;

/// <summary>What rewards are shown on.</summary>
/// <param name="Currency">For currencies, designs, weapon details and time without ads.</param>
public sealed record RewardTemplates(Template PlayerStuff, Template Currency, Template Tickets, Template HardCurrency);
